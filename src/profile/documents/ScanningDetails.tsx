import type { PropsWithChildren } from 'react';
import styled from 'styled-components/native';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import type { DocumentType } from '@/platform/scan';
import { Card } from '../frame/blocks';
import { StatusMark } from '../rows/StatusMark';

interface ScanningDetailsProps extends PropsWithChildren {
  type: DocumentType;
  isExpired: boolean;
  isVerified: boolean;
}

function useScanningDetailsController({ isExpired, isVerified, type }: ScanningDetailsProps) {
  const verifiedCopy = type === 'PASSPORT' ? 'ZQR_ACCOUNT_VERIFIED' : 'ZQR_ACCOUNT_VISA_VERIFIED';
  const unexpired = isVerified ? verifiedCopy : 'ZQR_REVAMP_DOCUMENT_UNVERIFIED';
  return { isGood: isVerified && !isExpired, tag: isExpired ? 'ZQR_ACCOUNT_EXPIRED' : unexpired } as const;
}

/** What the scanner has read, in a box that says whether it can be relied on. */
export function ScanningDetails(props: ScanningDetailsProps) {
  const { isGood, tag } = useScanningDetailsController(props);
  return (
    <Box $isGood={isGood}>
      {props.children}
      <Tag>
        <StatusMark badge={tag} isExpired={!isGood} isVerified={isGood} />
      </Tag>
    </Box>
  );
}

const Box = styled(Card)<{ $isGood: boolean }>`
  border: 2px solid ${({ theme, $isGood }) => theme.colors.Helpers[$isGood ? 'Success' : 'Alert']};
`;

const Tag = styled.View`
  position: absolute;
  top: ${2 * GAP_SIZE}px;
  right: ${2 * GAP_SIZE}px;
`;
