// What the content service knows of the chat: its pictures and its speech bubbles.
import type { Hono } from "hono";
import type { Env } from "../browsers";
import { chatPictures, speechBubbles } from "../data/chat";
import { origin } from "../origin";
import { languageOf } from "../pages/insurerPage";
import { sendPicture } from "../pictures";
import { requireToken } from "../tokens";

export function chatRoutes(app: Hono<Env>): void {
  app.get("/api/chat/pictures", requireToken, (c) => {
    const picture = (name: string) => {
      const variant = { src: `${origin(c)}/content/chat/${name}.png` };
      return { mobile: variant, desktop: variant };
    };
    return c.json({
      chatbotIconHome: picture("talking"),
      chatbotIconOther: picture("face"),
      chatbotIconBubble: picture("face"),
      vimoIconPartner: picture("face"),
    });
  });

  app.get("/api/chat/speech-bubbles", requireToken, (c) => {
    const items = speechBubbles(languageOf(c.req.query("language")?.toLowerCase()));
    const speechBubbleBanner = [{ profile: "EB", items }];
    return c.json({ retrieveSpeechBubbleResponse: { speechBubbleBanners: { speechBubbleBanner } } });
  });

  app.get("/content/chat/:file", (c) => {
    const drawing = chatPictures.get(c.req.param("file").replace(/\.png$/, ""));
    return drawing ? sendPicture(c, drawing, "png") : c.notFound();
  });
}
