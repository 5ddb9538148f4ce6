import { createContext, use, useEffect } from "react";
import { Platform } from "react-native";
import { useScreenPayment } from "vornix/core/use-screen-payment";
import { useToken } from "vornix/ui/style/use-token";

interface ScannedCard {
  cardNumber: string;
  cvv?: string;
  cardholderName?: string;
  expiryMonth?: number;
  expiryYear?: number;
}

interface ScanOptions {
  hideScannerLogo: boolean;
  suppressConfirmation: boolean;
  keepStatusBarStyle: boolean;
  guideColor?: string;
  requireCardholderName: boolean;
}

/** A camera that reads payment cards. */
interface CardScanner {
  preload(): void;
  scan(options: ScanOptions): Promise<ScannedCard>;
}

interface CardForm {
  cvv: string;
  cNumber: string;
  firstAndLastName: string;
  expiry: string;
}

/** Nothing provides a scanner, so scanning always fails. */
const CardScannerContext = createContext<CardScanner | null>(null);

export function fillCardForm(form: CardForm, card: ScannedCard): void {
  const { expiryMonth, expiryYear } = card;
  form.cvv = card.cvv ?? "";
  form.cNumber = card.cardNumber;
  if (card.cardholderName) form.firstAndLastName = card.cardholderName;
  if (expiryMonth && expiryYear)
    form.expiry = `${String(expiryMonth).padStart(2, "0")}/${String(expiryYear).slice(2, 4)}`;
}

export function useScanCreditCard(): () => Promise<void> {
  const payment = useScreenPayment();
  const scanner = use(CardScannerContext);
  const guideColor = useToken("colors", "secondary.300");
  useEffect(() => {
    if (Platform.OS === "ios") scanner?.preload();
  }, [scanner]);

  return async () => {
    if (!scanner) throw new Error("This build has no card scanner");
    const card = await scanner.scan({
      hideScannerLogo: true,
      suppressConfirmation: true,
      keepStatusBarStyle: true,
      guideColor,
      requireCardholderName: true,
    });
    const form = (payment as { creditCardInfo?: CardForm } | null)?.creditCardInfo;
    if (form) fillCardForm(form, card);
  };
}
