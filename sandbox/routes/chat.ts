// The pages of the chat and the contact centre, and the chat's pictures and speech bubbles.
import type { Hono } from "hono";
import type { Env } from "../browsers";
import { chatPictures, speechBubbles } from "../data/chat";
import { origin } from "../origin";
import { chatPage, ratingPage } from "../pages/chatPage";
import { contactPage } from "../pages/contactPage";
import { languageOf } from "../pages/pageLayout";
import { sendPicture } from "../pictures";
import { visitorOf } from "../sentForms";
import { getTokenOwner, requireToken } from "../tokens";

export function chatRoutes(app: Hono<Env>): void {
  app.get("/chat/:language{en|zh}", (c) => {
    const hasTools = c.req.query("tools") !== undefined;
    return c.html(chatPage(languageOf(c.req.param("language")), visitorOf(c), hasTools));
  });
  app.get("/chat/:language{en|zh}/rating", (c) => c.html(ratingPage(languageOf(c.req.param("language")))));
  app.get("/web/:language{en|zh}/contact", (c) => {
    const customer = getTokenOwner(c.req.query("token") ?? "");
    return c.html(
      contactPage(languageOf(c.req.param("language")), { customer, app: c.req.header("x-requested-with") }),
    );
  });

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
