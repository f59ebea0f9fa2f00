// The newer employee-benefit cards' settings from the server and their part of the state.
import type { MultiLanguageText } from "@/net/multiLanguage";
import type { PolicyLineState } from "../lineReducer";
import type { LineConfig } from "../lineSelectors";
import type { Policy } from "../policyTypes";

export interface DocumentCategory {
  /** The `documentType` of its documents. */
  category: string;
  label?: MultiLanguageText;
}

export interface EbRevampConfig extends LineConfig {
  /** The address of the service for documents. */
  apiUrl?: string;
  /** In the order in which they are shown. */
  documentCategory?: readonly DocumentCategory[];
  /** The highest number of documents to show in each category. */
  maxNumberOfDocuments?: number;
}

export interface PolicyDocument {
  documentId: string;
  documentType: string;
  description: string;
  /** The position within its category. */
  sortOrder?: number;
}

/** The fields by which the service identifies a policy. */
type DocumentOwner = Pick<Policy, "policyNumber" | "certificateNumber" | "dependentNumber" | "entityCode">;
export type DocumentListRequest = DocumentOwner & { locale?: string };
export type DocumentRequest = DocumentOwner & { documentId: string; title: string };

export interface EbRevampPolicyState extends PolicyLineState {
  documents: readonly PolicyDocument[];
  /** The policy that `documents` belong to. */
  documentsOf?: DocumentListRequest;
  documentsState: "loading" | "loaded" | "failed";
  /** The document that is loading, or "". */
  downloadingDocumentId: string;
  /** The paths of downloaded documents, by their ids. */
  documentFiles: Readonly<Record<string, string>>;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-eb-revamp"?: { config?: EbRevampConfig; policy?: Partial<EbRevampPolicyState> };
  }
}
