import { createAction } from "@reduxjs/toolkit";
import { withLink } from "@/framework/withLink";

const type = (name: string) => `app/vimo-ps-teleconsultation/actions/deepLinkActions/${name}`;
const link = (name: string) => createAction(type(name), withLink);

export type PartnerLink = ReturnType<ReturnType<typeof link>>;

export const deepLinkToHealsEntry = link("DEEPLINK_TO_HEALS_ENTRY");
export const deepLinkToPrivilege = link("DEEPLINK_TO_PRIVILEGE");
export const deepLinkToFindADoctorEntry = link("DEEPLINK_TO_FIND_A_DOCTOR_ENTRY");

interface Policy {
  policyNumber?: string;
  certificateNumber?: string;
  dependentNo?: string;
}

export const selectPolicy = createAction<Policy>(type("SELECT_POLICY"));

/** For old links, which no longer open anything. */
export const ignoreOldLink = createAction(type("NO_LONGER_USED"), () => ({ payload: undefined }));
