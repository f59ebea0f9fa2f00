// The texts of the system's screens. Some belong to features that load later. A key that comes twice takes the later
// text, so the order counts.
import "./texts";
import "../vimo-login/texts";
import "../vimo-home-revamp/texts";
import "../vimo-profile/texts";
import "../app-start-failure/texts";
import "./appUpdateTexts";
