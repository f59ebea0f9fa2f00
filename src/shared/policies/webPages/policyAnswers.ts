// Answers to page requests about the customer's policies and claims. Only trusted pages get them.
import type { RootState } from "@/framework/state";
import { LOGGED_OUT } from "@/net/duVirFetchWithToken";
import { hasCustomer } from "@/src/shared/webPages/bridge/hostProps";
import { isRecord, text, withPayload } from "@/src/shared/webPages/bridge/pageRequest";
import type { Answer, PageRequestContext } from "@/src/shared/webPages/container/pageRequests";
import { getPolicyListMap as getGiPolicies } from "../gi/selectors";
import { getPolicyListMap as getEbPolicies } from "../group/selectors";
import { getPolicyListMap as getEbRevampPolicies } from "../groupCards/selectors";
import { getPolicyListMap as getLifePolicies } from "../life/selectors";
import type { PolicyListMap } from "../policyTypes";
import { getPolicyListMap as getHealthPolicies } from "../tenholt/selectors";
import * as uploads from "./uploadClaimDoc";

const policyLists = new Map<unknown, (state: RootState) => PolicyListMap>([
  ["vimo-tenholt", getHealthPolicies],
  ["vimo-eb", getEbPolicies],
  ["vimo-eb-revamp", getEbRevampPolicies],
  ["vimo-life", getLifePolicies],
  ["vimo-gi", getGiPolicies],
]);

function policyList({ state, payload: { featureName, storeType } }: PageRequestContext) {
  const lists = new Map(Object.entries(policyLists.get(storeType)?.(state) ?? {}));
  return { policyList: lists.get(text(featureName)) ?? lists.get("mypolicy") ?? [] };
}

const uploadsByFeature = new Map<unknown, typeof uploads.uploadFilePncClaim>([
  ["EB_IP_CLAIM", uploads.uploadFileEBIPClaim],
  ["EB_PENDING_CLAIM", uploads.uploadFileEBOPPendingClaim],
  ["PNC_CLAIM", uploads.uploadFilePncClaim],
]);

async function uploadFile({ screen, payload }: PageRequestContext) {
  const upload = uploadsByFeature.get(payload.featureName);
  const fileName = text(payload.fileName);
  if (!upload) return undefined;
  if (!hasCustomer(screen.props)) return { error: LOGGED_OUT, fileName };
  const claim = isRecord(payload.requestData) ? payload.requestData : undefined;
  const { error = null } = await upload(claim, text(payload.uri), fileName);
  return { error, fileName };
}

export const policyAnswers = new Map<string, Answer>([
  ["@VIMO_JS/GET_POLICY_LIST", withPayload(policyList)],
  ["@VIMO_JS/UPLOAD_FILE", uploadFile],
]);
