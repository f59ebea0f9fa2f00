// The newer employee-benefit cards' settings from the server and their part of the state.
import type { MultiLanguageText } from "@/net/multiLanguage";
import type { PolicyLineState } from "../lineReducer";
import type { LineConfig } from "../lineSelectors";
import type { Policy } from "../policyLists";

export interface DocumentCategory {
  /** The type of its documents. */
  category: string;
  label?: MultiLanguageText;
}

export interface EbRevampConfig extends LineConfig {
  /** The service for documents. */
  apiUrl?: string;
  /** In the order in which they show. */
  documentCategory?: readonly DocumentCategory[];
  /** The most that show of one category. */
  maxNumberOfDocuments?: number;
}

export interface PolicyDocument {
  documentId: string;
  documentType: string;
  description: string;
  /** Within its category. */
  sortOrder?: number;
}

/** What the service knows a policy by. */
type DocumentOwner = Pick<Policy, "policyNumber" | "certificateNumber" | "dependentNumber" | "entityCode">;
export type DocumentListRequest = DocumentOwner & { locale?: string };
export type DocumentRequest = DocumentOwner & { documentId: string; title: string };

export interface EbRevampPolicyState extends PolicyLineState {
  documents: readonly PolicyDocument[];
  /** Whose they are. */
  documentsOf?: DocumentListRequest;
  documentsState: "loading" | "loaded" | "failed";
  /** The one that is on its way. */
  downloadingDocumentId: string;
  /** The paths of those that were opened, by their ids. */
  documentFiles: Readonly<Record<string, string>>;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-eb-revamp"?: { config?: EbRevampConfig; policy?: Partial<EbRevampPolicyState> };
  }
}
