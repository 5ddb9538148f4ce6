import { useEffect, useMemo, useRef, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { handle } from "vornix/foundation/handle";
import { useLatest } from "vornix/ui/elements/use-latest";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";
import { admitGuest, beginVisit, endVisit, openCheckOfVisit, readCodes } from "../visit";

/**
 * Begins a visit when the screen opens, and ends it when the screen closes. Opens the link's check.
 * Returns whether the visit has begun.
 */
export function useVisit(codesObj: unknown, goHome: () => void): boolean {
  const root = useStore();
  const { user, common } = root;
  const codes = useMemo(() => readCodes(codesObj), [codesObj]);
  const isFocused = useIsFocusedHook();
  const [state, setState] = useState<"beginning" | "open" | "closed">("beginning");
  const opened = useRef("");
  const latest = useLatest({ goHome });
  const member = common.mobilePayLoginEnforced && user.isLoggedIn ? user.userProfile?.userId : "";

  useEffect(() => {
    let isHere = true;
    void handle(beginVisit(root)).then(([failure, isOffered]) => {
      if (!isHere) return;
      if (!failure) {
        setState(isOffered ? "open" : "closed");
        return;
      }
      const options = {
        undismissible: true,
        okBtnText: "Ok",
        okBtnOnClick: () => latest.current.goHome(),
      };
      root.appMessages.showError("Something went wrong", "", null, options);
    });
    return () => {
      isHere = false;
      endVisit(root);
    };
  }, [root, latest]);

  useEffect(() => {
    const { mobilePay } = root;
    if (mobilePay) mobilePay.isCovered = !isFocused;
    if (state === "beginning" || !isFocused || !mobilePay) return;
    if (state === "closed") {
      // The web site opens this code if the guest continues there.
      mobilePay.checkModel.paymentCode = codes?.paymentCode ?? "";
      return;
    }
    if (!admitGuest(root)) return;
    const mark = `${String(codesObj)} ${member}`;
    if (!codes || opened.current === mark) return;
    opened.current = mark;
    void openCheckOfVisit(mobilePay, codes);
  }, [root, state, isFocused, codes, codesObj, member]);

  return state !== "beginning";
}
