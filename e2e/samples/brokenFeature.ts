// A feature that throws when it's imported. All others must still work.
throw new Error("This sample feature is broken on purpose.");

export {};
