import moment from "moment";
import { PaymentFlow } from "vornix/foundation/payment-flow";
import type { MobilePay } from "../../mobile-pay";

/** The survey of the visit; null where the brand has none, or the check has no date to name. */
export function surveyLink({ appAttributes, checkModel, payment, isApp, rootStore }: MobilePay) {
  const { platformUtil } = rootStore;
  const { order: check } = checkModel;
  const site = appAttributes?.configs?.surveyURL;
  const created = check?.order?.createDate ? moment.utc(check.order.createDate as Date) : null;
  if (!site || !created?.isValid() || payment.flow === PaymentFlow.MPAY_OPCIO) return null;
  const answers = [
    ["ord", checkModel.mpTransactionID ?? checkModel.voskCheckNumber],
    ["apv", isApp ? platformUtil.getApplicationVersion() : ""],
    ["osv", platformUtil.getDeviceOS().replaceAll(" ", "-")],
    ["mak", platformUtil.getDeviceMake()],
    ["mod", platformUtil.getDeviceModel()],
    ["Date", created.format("YYYY-MM-DD")],
    ["u", check?.restNumber],
    ["mpt", payment.flow === PaymentFlow.MPAY_TLQ ? 2 : 1],
  ];
  return `${site}?${answers.map((pair) => pair.join("=")).join("&")}`;
}
