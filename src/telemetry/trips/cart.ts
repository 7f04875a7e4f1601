/** What analytics reads of the cart in which extras of a booked trip are bought. */

export interface AnalysedSeat {
  seatCode: string;
  segmentCode: string;
  total?: number;
  totalCPPoints?: number;
  isCashPayment?: boolean;
}

export interface AnalysedExtra {
  code: string;
  legCode: string;
  groupCode?: string;
  commercialName?: string;
  weightKg?: number;
  quantity?: number;
  isCashPayment?: boolean;
  currency?: { total?: number; totalCPPoints?: number };
}

export interface AnalysedCart {
  currencyCode: string;
  /** Money to pay and the tax in it; points to pay. */
  total: number;
  totalTax: number;
  totalPoints: number;
  paymentDetails?: readonly { cardCode?: string }[];
  passengers?: readonly { seats?: readonly AnalysedSeat[]; ancillaries?: readonly AnalysedExtra[] }[];
}
