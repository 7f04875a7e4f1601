/*
 * Maps the validity status of a document to the text of its badge and to the flags its row is
 * coloured by.
 */
import type { CopyId } from '@/core/copy/dictionary';
import type { DocumentValidityStatus } from '@/core/reservation/travelerForms';

const BADGES: Record<DocumentValidityStatus, CopyId | undefined> = {
  EXPIRED: 'ZQR_ACCOUNT_EXPIRED',
  EXPIRING_SOON: 'ZQR_REVAMP_DOCUMENT_EXP_6',
  UNVERIFIED: 'ZQR_REVAMP_DOCUMENT_UNVERIFIED',
  VERIFIED: undefined,
};

/**
 * No status and VERIFIED both give `undefined`; `isVerified` in `badgeOf` tells them apart.
 */
export const getValidityStatusCopy = (status: DocumentValidityStatus | null): CopyId | undefined =>
  status ? BADGES[status] : undefined;

/** The badge of a row and the flags that colour it. */
export const badgeOf = (status: DocumentValidityStatus | null) => ({
  badge: getValidityStatusCopy(status),
  isExpired: status === 'EXPIRED',
  isExpiringSoon: status === 'EXPIRING_SOON',
  isVerified: status === 'VERIFIED',
});
