// A feature that can't even be evaluated. All others must work without it.
throw new Error("This sample feature is broken on purpose.");

export {};
