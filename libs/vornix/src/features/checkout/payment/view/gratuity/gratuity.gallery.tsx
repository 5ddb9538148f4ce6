import { PaymentStage } from "../testing/payment-stage";
import { Gratuity } from "./gratuity";

export const Percentage = () => (
  <PaymentStage>
    <Gratuity />
  </PaymentStage>
);

export const OwnAmount = () => (
  <PaymentStage
    prepare={({ gratuityModel }) => {
      gratuityModel.showCustomAmount = true;
    }}
  >
    <Gratuity />
  </PaymentStage>
);

export const None = () => (
  <PaymentStage
    prepare={({ gratuityModel }) => {
      gratuityModel.addGratuity = false;
    }}
  >
    <Gratuity />
  </PaymentStage>
);
