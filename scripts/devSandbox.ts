// The back end for `npm run dev`, in a process of its own: devSandbox.ts <the bundler's port> <its own port>.
import { connect } from "node:net";
import { bundledApp } from "../sandbox/appFiles";
import { type RunningSandbox, startSandbox } from "../sandbox/main";

const [bundlerPort = 0, port = 0] = process.argv.slice(2).map(Number);

/** The app hears of changes through web sockets. These are passed on byte by byte. */
function passSocketsOn({ server }: RunningSandbox): void {
  server.on("upgrade", (request, socket, head) => {
    const bundler = connect(bundlerPort, "localhost", () => {
      const headers = request.rawHeaders.flatMap((name, i, all) => (i % 2 ? [] : [`${name}: ${all[i + 1]}`]));
      bundler.write(`${[`GET ${request.url} HTTP/1.1`, ...headers].join("\r\n")}\r\n\r\n`);
      bundler.write(head);
      socket.pipe(bundler).pipe(socket);
    });
    const end = () => {
      socket.destroy();
      bundler.destroy();
    };
    for (const side of [socket, bundler]) side.on("error", end).on("close", end);
  });
}

startSandbox(bundledApp(`http://localhost:${bundlerPort}`), port).then(passSocketsOn, (error: Error) => {
  console.error(error.message);
  process.exit(1);
});
