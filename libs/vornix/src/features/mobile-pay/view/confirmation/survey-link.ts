import moment from "moment";
import { PaymentFlow } from "vornix/foundation/payment-flow";
import type { MobilePay } from "../../mobile-pay";

/** Returns the link to the survey about the visit, or null if there is none. */
export function surveyLink({ appAttributes, checkModel, payment, isApp, rootStore }: MobilePay) {
  const { platformUtil } = rootStore;
  const { order: check } = checkModel;
  const site = appAttributes?.configs?.surveyURL;
  const created = check?.order?.createDate ? moment.utc(check.order.createDate as Date) : null;
  if (!site || !created?.isValid() || payment.flow === PaymentFlow.MPAY_OPCIO) return null;
  const parameters = [
    ["ord", checkModel.mpTransactionID ?? checkModel.voskCheckNumber],
    ["apv", isApp ? platformUtil.getApplicationVersion() : ""],
    ["osv", platformUtil.getDeviceOS().replaceAll(" ", "-")],
    ["mak", platformUtil.getDeviceMake()],
    ["mod", platformUtil.getDeviceModel()],
    ["Date", created.format("YYYY-MM-DD")],
    ["u", check?.restNumber],
    ["mpt", payment.flow === PaymentFlow.MPAY_TLQ ? 2 : 1],
  ];
  return `${site}?${parameters.map((pair) => pair.join("=")).join("&")}`;
}
