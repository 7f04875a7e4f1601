/*
 * Shows cards with advice on scanning, one for each sort of the document at hand: two for a visa,
 * one otherwise. The controller takes the document type from the route, builds the cards and gives
 * them to `AdviceSheet`, which pages through them. Closing only removes the screen; the opener is
 * told by a listener on that removal, whichever way it came about.
 */
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { useTranslate } from '@/core/copy/translate';
import { closeScreen } from '@/core/navigation/leaveScreen';
import type { ModalProps } from '@/core/navigation/registry';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import type { DocumentType } from '@/platform/scan';
import { AdviceSheet, Card, PictureBlock, useCardWidth } from './AdviceSheet';

/**
 * The two texts are optional, and `TipCard` leaves out the line of one that is missing. Documents
 * of a single sort need neither.
 */
interface Kind {
  iconName: `${'Passport' | 'ExpressVisa' | 'LaserVisa' | 'PermanentResidence'}Infographic`;
  documentTitle?: Copy;
  description?: Copy;
}

/**
 * `iconName` also serves as the React key, so it must not occur twice within one list.
 */
const KINDS: Record<DocumentType, Kind[]> = {
  PASSPORT: [{ iconName: 'PassportInfographic' }],
  VISA: [
    {
      iconName: 'ExpressVisaInfographic',
      documentTitle: 'CKI_SCAN_TIPS_EXPRESS_VISA',
      description: 'CKI_SCAN_TIPS_VISA_EXPRESS_ONLY',
    },
    {
      iconName: 'LaserVisaInfographic',
      documentTitle: 'CKI_SCAN_TIPS_LASER_VISA',
      description: 'CKI_SCAN_TIPS_VISA_LASER_ONLY',
    },
  ],
  RESIDENCE: [{ iconName: 'PermanentResidenceInfographic' }],
};

/** The pictures keep their size, which the narrowest phones have no room for. */
const PICTURE_WIDTH = 280;

/**
 * The same three stand on every card; only the document's name in them changes.
 */
const TIPS = [
  { icon: 'FilterCenterFocus', copyID: 'CKI_SCAN_TIPS_TIP_ONE' },
  { icon: 'FrontHand', copyID: 'CKI_SCAN_TIPS_TIP_TWO' },
  { icon: 'LightMode', copyID: 'CKI_SCAN_TIPS_TIP_THREE' },
] as const;

/** How to hold a document so that the scanner reads it. */
export default function ScanTipsModal(props: ModalProps<'SCAN_TIPS'>) {
  const { allTips, handleClose } = useScanTipsModalController(props);
  return <AdviceSheet title="CKI_SCAN_TIPS_TITLE_MODAL" cards={allTips} onClose={handleClose} />;
}

function useScanTipsModalController({ documentType, navigation, onClose }: ModalProps<'SCAN_TIPS'>) {
  const translateNow = useTranslate();
  const widthScreen = useCardWidth();
  // Holds the translated name of the document, not a copy ID. The heading takes it as it is, the
  // tips in small letters, as in "passport".
  const documentCopyID = translateNow(`CKI_TITLE_${documentType}`);

  // Every way out passes here once: the cross, the system's back, the gesture.
  const tellOpener = useEffectEvent(() => onClose?.());
  // The effect event sees the latest `onClose`, so a new callback needs no new subscription.
  // `addListener` returns its own unsubscribe, which the effect hands back as its cleanup.
  useEffect(() => navigation.addListener('beforeRemove', () => tellOpener()), [navigation]);

  return {
    allTips: KINDS[documentType].map((kind) => (
      <TipCard key={kind.iconName} {...kind} {...{ documentCopyID, widthScreen }} />
    )),
    // Does not call `onClose` itself, or the opener would hear of it twice.
    handleClose: (): void => closeScreen(navigation),
  };
}

/**
 * The picture shrinks but never grows: with 210 left after the four gaps the scale is 210 / 280 =
 * 0.75, with 350 it stays 1. A transform leaves the space taken in the layout as it was, so
 * `PictureBlock` centres the picture and hides what hangs over.
 */
function TipCard(props: Kind & { documentCopyID: string; widthScreen: number }) {
  const { description, documentCopyID, documentTitle, iconName, widthScreen } = props;
  return (
    <Card $width={widthScreen}>
      <PictureBlock>
        <View style={{ transform: [{ scale: Math.min(1, (widthScreen - 4 * GAP_SIZE) / PICTURE_WIDTH) }] }}>
          <CustomIcon name={iconName} />
        </View>
        {documentTitle && <TextBase copyID={documentTitle} textType="body2" align="center" />}
      </PictureBlock>
      {description && <TextBase copyID={description} textType="callout1" fontColor="TextSeconday" />}
      <TextBase
        copyID="CKI_SCAN_TIPS_TITLE_DOC"
        copyIDOptions={{ document: documentCopyID }}
        textType="headline"
      />
      {TIPS.map(({ icon, copyID }) => (
        <Tip key={copyID}>
          <CustomIcon name={icon} />
          <Words copyID={copyID} copyIDOptions={{ document: documentCopyID.toLowerCase() }} />
        </Tip>
      ))}
    </Card>
  );
}

const Tip = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${2 * GAP_SIZE}px;
`;

/**
 * Takes the rest of the row, so that a long tip wraps beside its icon instead of running out of
 * the card.
 */
const Words = styled(TextBase)`
  flex: 1;
`;
