// Registers all texts of the system's screens. Some belong to features that load later.
import "./texts";
import "./beforeLogin/texts";
import "@/src/shared/identity/texts";
import "@/src/shared/customer/texts";
import "@/src/modules/vimo-profile/texts";
import "@/src/modules/app-start-failure/texts";
import "./appUpdateTexts";
