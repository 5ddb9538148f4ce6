import { useEffect, useMemo, useRef, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { handle } from "vornix/foundation/handle";
import { useLatest } from "vornix/ui/elements/use-latest";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";
import { admitGuest, beginVisit, endVisit, openCheckOfVisit, readCodes } from "../visit";

/**
 * A guest's visit, from the opening of the screen to its end. Answers whether it has begun. The codes
 * that they bring along are opened once for each link that they follow, and again when they sign in
 * where only members may pay.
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
      // The web site, to which the guest is led, opens it.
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
