import { ehubCardViewRegistry } from "@/framework/registries";

interface Props {
  /** Whose page it is. Nothing when an address leads here by the screen's name. */
  ehubDetailsId?: string;
}

export const EHubDetailsContainer = ({ ehubDetailsId }: Props) =>
  ehubDetailsId ? ehubCardViewRegistry.renderDetailsView(ehubDetailsId) : null;
