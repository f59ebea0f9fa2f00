// Opens the error screen over a screen that is useless after a certain error.
import type { UnknownAction } from "@reduxjs/toolkit";
import { useCallback, useEffect, useRef } from "react";
import { useDispatch, useSelector } from "react-redux";
import { navigate } from "@/framework/navigation/navigationService";
import type { ScreenComponent } from "@/framework/navigation/screenInfo";
import type { RootState } from "@/framework/state";
import { isFilled } from "@/framework/system/isFilled";
import { createWrapper, type Wrapper } from "@/framework/wrappers/wrapper";
import type { ApiErrorProps } from "../screens/ApiErrorScreen";

const isFunction = (value: unknown) => typeof value === "function";
const isText = (value: unknown) => typeof value === "string" && value !== "";
const isFlag = (value: unknown) => typeof value === "boolean";

type SelectError = (state: RootState) => object | string | null | undefined;

/** Opens the error screen whenever `checkError` begins to return an error. */
export function withApiError(
  checkError: SelectError,
  getErrorScreen: () => ScreenComponent | undefined,
  topBarTitle: string,
  customTitle: string,
  customMessage: string,
  retryActionCreator: () => UnknownAction,
  isHideBottomTabs: boolean,
  isHideTopbarBackButton: boolean,
): Wrapper {
  const checks: [isValid: boolean, message: string][] = [
    [isFunction(checkError), "A API error checking function must be passed"],
    [isFunction(getErrorScreen), "A valid get Error Screen function must be passed"],
    [isText(topBarTitle), "A valid top bar title must be passed"],
    [isText(customTitle), "A valid error title must be passed"],
    [isText(customMessage), "A valid error message must be passed"],
    [isFunction(retryActionCreator), "A valid retry action must be passed"],
    [isFlag(isHideBottomTabs), "A valid isHideBottomTabs boolean flag must be passed"],
    [isFlag(isHideTopbarBackButton), "A valid isHideTopbarBackButton boolean flag must be passed"],
  ];
  const missing = checks.find(([isValid]) => !isValid);
  if (missing) throw new Error(missing[1]);

  return createWrapper("withApiError", (Screen) => {
    return function WithApiError(props: { componentId: string }) {
      const { componentId } = props;
      const dispatch = useDispatch();
      const error = useSelector(checkError);
      const hasError = isFilled(error);
      const hadError = useRef(hasError);
      const retryAction = useCallback(() => void dispatch(retryActionCreator()), [dispatch]);

      useEffect(() => {
        const isNew = hasError && !hadError.current;
        hadError.current = hasError;
        if (!isNew) return;
        const texts = { customTitle, customMessage };
        const passed: ApiErrorProps = { ...texts, retryAction, isHideBottomTabs, isHideTopbarBackButton };
        navigate(componentId, getErrorScreen(), topBarTitle, passed);
      }, [hasError, componentId, retryAction]);

      return <Screen {...props} isApiError={error} retryAction={retryAction} />;
    };
  });
}
