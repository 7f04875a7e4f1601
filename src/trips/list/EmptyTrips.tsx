/*
 * Draws a picture, a heading and a description in a column, with a button below them if there is
 * something to press it for. The content grows to the full height of the scroll view, so it is
 * centred on a tall screen and can still scroll when large text makes it longer.
 */
import { ScrollView, StyleSheet } from 'react-native';
import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { GAP_SIZE, HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';

interface EmptyTripsProps {
  title: CopyId;
  description: CopyId;
  /**
   * Left out where adding a trip makes no sense, as in the list of past trips; the button then
   * goes too.
   */
  onAddTrip?: () => void;
}

/** What stands in the place of a list without trips. */
export const EmptyTrips = ({ description, onAddTrip, title }: EmptyTripsProps) => (
  <ScrollView contentContainerStyle={styles.middle}>
    <CustomIcon name="LineArtBaggage" />
    <Words>
      <TextBase copyID={title} textType="title3" align="center" role="heading" />
      <TextBase copyID={description} textType="body1" fontColor="TextSeconday" align="center" />
    </Words>
    {onAddTrip && <AppButton copyID="TH_ADD_TRIP_TITLE" onPress={onAddTrip} />}
  </ScrollView>
);

const Words = styled.View`
  gap: ${GAP_SIZE}px;
`;

/** A little above the middle, where the eye looks first. */
const styles = StyleSheet.create({
  middle: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3 * GAP_SIZE,
    padding: HORIZONTAL_PADDING,
    paddingBottom: 50,
  },
});
