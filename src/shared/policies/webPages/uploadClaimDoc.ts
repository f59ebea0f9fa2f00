// Uploads the documents that customers attach to claims on web pages. Each line of business has its own service and its
// own fields.
import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { duVirFetchWithToken } from "@/net/duVirFetchWithToken";
import { isRefusal } from "@/net/isRefusal";
import { type SerializedError, serializeError } from "@/net/serializeError";
import { uuid } from "@/platform/crypto/uuid";
import { withBackgroundTime } from "@/platform/device/backgroundTime";
import { readBase64 } from "@/platform/storage/files";
import { getFileExt, getMimetype } from "@/src/shared/webPages/bridge/files";
import { getPncUploadDocUrl } from "../gi/selectors";
import { getEbUploadDocUrl } from "../group/selectors";

/** In seconds. Longer than for other requests: a document of several megabytes takes a while on a slow network. */
const TIME_LIMIT = 180;

/** The page's data about the claim. */
interface ClaimData {
  eRequestNumber?: string;
  documentTitle?: string;
  creationDate?: string;
  policyNumber?: string;
  certificateNumber?: string;
  dependentNumber?: string;
}

interface UploadResult {
  file: { uri: string; fileName: string };
  /** Undefined if the service has received the document. */
  error?: SerializedError;
}

interface Document {
  mimetype: string | undefined;
  documentType: string | undefined;
  content: string;
}

interface Line {
  address(state: RootState): string | undefined;
  /** The end of the id under which the service stores the document. */
  suffix: string;
  describe(claim: ClaimData, document: Document): object;
}

const employeeBenefits: Line = {
  address: getEbUploadDocUrl,
  suffix: "EB",
  describe: (claim, { mimetype, documentType, content }) => ({
    mimetype,
    content,
    documentTitle: claim.documentTitle,
    creationDate: claim.creationDate,
    createdBy: "",
    policyNumber: claim.policyNumber,
    certificateNumber: claim.certificateNumber,
    dependentNumber: claim.dependentNumber,
    documentType,
    documentTypeDescription: "",
    primaryDocument: "Y",
    workType: "",
    processType: "CLM",
    policyType: "CR",
    channel: "AG",
    sourceChannel: "VIMO",
    country: "HK",
    entityCode: "DOD",
    lineOfBusiness: "HEALTH",
    sourceEnvironment: "EB",
    productType: "",
    backFillFlag: "Y",
    vipFlag: "Y",
    cartonNumber: claim.eRequestNumber,
  }),
};

const pendingOutPatient: Line = {
  ...employeeBenefits,
  address: (state) => `${getEbUploadDocUrl(state)}?claimType=opPendingClaim`,
};

const generalInsurance: Line = {
  address: getPncUploadDocUrl,
  suffix: "PnC",
  describe: (claim, { mimetype, documentType, content }) => ({
    mimetype,
    content,
    documentType,
    documentTitle: claim.documentTitle,
    creationDate: claim.creationDate,
    createdBy: "",
    policyNumber: claim.policyNumber,
    documentTypeDescription: "",
    policyType: "",
    channel: "",
    sourceChannel: "VIMO",
    country: "HK",
    entityCode: "GHK",
    lineOfBusiness: "PNC",
    sourceEnvironment: "PNC",
    productType: "",
    primaryDocument: "Y",
    workType: "",
    processType: "CLM",
    backFillFlag: "Y",
    vipFlag: "Y",
    cartonNumber: claim.eRequestNumber,
  }),
};

async function send(line: Line, claim: ClaimData, uri: string, fileName: string): Promise<void> {
  const content = uri && (await readBase64(uri));
  if (!uri || !fileName || !content) throw new Error("uri, fileName or base64 not found");
  const document = { mimetype: getMimetype(fileName), documentType: getFileExt(fileName), content };
  const options = {
    method: "POST",
    timeout: TIME_LIMIT,
    headers: {
      Accept: "application/json",
      // Created once, so that the service recognises a retry as the same document.
      "x-jovhk-bundleid": `${claim.eRequestNumber ?? ""}_${uuid()}_${line.suffix}`,
    },
    body: { document: { documentBase: line.describe(claim, document) } },
  };
  const reply = await duVirFetchWithToken(line.address(store.getState()) ?? "", options, undefined, isRefusal);
  if (reply.status >= 400) throw reply;
  if (reply.status !== 200) throw new Error(String(reply.status));
  // Throws if the service sends a web page. It then hasn't received the document.
  await reply.json();
}

/**
 * Creates the function that uploads a line's documents. It never rejects, and continues if the customer leaves the app.
 */
const upload =
  (line: Line) =>
  async (claim: ClaimData | undefined, uri: string, fileName: string): Promise<UploadResult> => {
    const file = { uri, fileName };
    try {
      await withBackgroundTime(() => send(line, claim ?? {}, uri, fileName));
      return { file };
    } catch (failure) {
      return { error: serializeError(failure), file };
    }
  };

export const uploadFileEBIPClaim = upload(employeeBenefits);
export const uploadFileEBOPPendingClaim = upload(pendingOutPatient);
export const uploadFilePncClaim = upload(generalInsurance);
