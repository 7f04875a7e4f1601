import styled from 'styled-components/native';
import { useTranslate } from '@/core/copy/translate';
import { MIXED } from '@/core/reservation/fareFamilyNames';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { LayoutRowContainer } from '@/design-system/components/layout/LayoutRowContainer';
import type { StackBehavior } from '@/design-system/components/sheets/sheet';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import type { SegmentUIModel } from '../../model/SegmentUIModel';
import { NewBrandedFareModal } from '../branded-fare/NewBrandedFareModal';
import { useFareFamilyIconTextController } from './useFareFamilyIconTextController';

interface FareFamilyIconTextProps {
  /** Code of the leg's fare family. */
  fareFamily?: string | null;
  /** The leg's flights: they tell whether it was sold under several fares. */
  segments?: SegmentUIModel[];
  /** The trip was sold under the newer fares. */
  isNewBF?: boolean;
  /** Whether the sheet takes the place of an open one, or lies on it. */
  modalStackBehavior?: StackBehavior;
  underlineFares?: boolean;
  testID?: string;
}

/** The fare of a leg; a press explains it. */
export function FareFamilyIconText({
  fareFamily,
  isNewBF = false,
  modalStackBehavior = 'replace',
  segments,
  testID,
  underlineFares = false,
}: FareFamilyIconTextProps) {
  const translateNow = useTranslate();
  const { modalRef, ...fare } = useFareFamilyIconTextController({ fareFamily, isNewBF, segments });
  const [first] = fare.fareFamilies;
  const key = fare.fareFamilies.length > 1 ? MIXED : (first?.brandedFare ?? '');
  const name = fare.copyFareFamily(key);
  if (name === '') return null;
  return (
    <>
      <Line onPress={fare.openModal} testID={testID} accessibilityLabel={getTextLabel(testID)}>
        {fare.iconFareFamily(key)}
        <LayoutRowContainer alignItems="center" justifyContent="center" gap={1}>
          <TextBase copyID={name} textDecorationLine={underlineFares ? 'underline' : 'none'} />
          <CustomIcon name="SystemControlsInfo16" />
        </LayoutRowContainer>
      </Line>
      <NewBrandedFareModal
        ref={modalRef}
        stackBehavior={modalStackBehavior}
        accessibilityLabel={translateNow(name)}
      />
    </>
  );
}

// A thumb needs more height than the line has.
const Line = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  justify-content: flex-start;
  margin: -12px 0;
`;
