/*
 * Asks one question, whether a wheelchair is needed, and stores the answer for the member. The
 * stored boolean becomes text for the radio buttons, WheelchairChoice reads and changes that text
 * through the form's context, and the schema refuses to save while it is empty. Thus "no" and "not
 * answered yet" stay apart all the way.
 */
import { useController } from 'react-hook-form';
import styled from 'styled-components/native';
import { useTranslate } from '@/core/copy/translate';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { Divider } from '@/design-system/components/sections/Divider';
import { RadioInput } from '@/design-system/components/selection/RadioInput';
import { fsClassValues, replayProps } from '@/design-system/components/testing/sessionReplay';
import { useUpdateProfileData } from '@/member/profile/save/useUpdateProfileData';
import { Card } from '../frame/blocks';
import { FormPage } from '../frame/FormPage';
import type { OfTraveler } from '../frame/ProfileScreen';
import { ProfileScreen } from '../frame/ProfileScreen';
import { useProfileForm } from '../frame/useProfileForm';
import type { PreferenceValues } from './schemas';
import { personalPreferencesDataSchema } from './schemas';

/** Whether the member needs a wheelchair at the airport. */
export const PersonalPreferences = () => (
  <ProfileScreen
    screen="PersonalPreferences"
    view="PersonaPreferences"
    title="ZQR_PREFERENCES_TITLE"
    showsName
  >
    {(traveler) => <PersonaPreferencesForm traveler={traveler} />}
  </ProfileScreen>
);

function PersonaPreferencesForm({ traveler: { id, personalPreferences } }: OfTraveler) {
  const { updateProfileData } = useUpdateProfileData();
  // With ?? a stored false survives and becomes "false"; || would turn it into empty text and lose
  // the answer. True becomes "true", and null or undefined become "".
  const form = useProfileForm<PreferenceValues>(
    {
      type: 'PERSONAL_PREFERENCES',
      wheelchair: String(personalPreferences.wheelchair ?? ''),
    },
    personalPreferencesDataSchema,
  );

  // Sends the answer as text, "true" or "false", not as a boolean. The form is finished once the
  // write has resolved.
  const save = async (values: PreferenceValues): Promise<void> => {
    await updateProfileData([values], [id]);
    form.finish();
  };

  return (
    <FormPage
      form={form}
      heading="ZQR_PREFERENCES_HEADING"
      detail="ZQR_PREFERENCES_INTRO"
      onPressSave={() => form.submit(save)}
    >
      <WheelchairChoice />
    </FormPage>
  );
}

/**
 * Takes no props: it must be rendered inside the form's provider, because useController is given
 * no control and looks for one in the context.
 */
function WheelchairChoice() {
  const translateNow = useTranslate();
  const { field } = useController<PreferenceValues>({ name: 'wheelchair' });
  // Builds the props that differ between the two radios. Both compare with the same field value,
  // so at most one is checked, and with "" neither is. A press hands the new value to
  // field.onChange.
  const option = (value: string) => ({ value, checked: field.value === value, handlePress: field.onChange });
  return (
    <Options
      role="radiogroup"
      aria-label={translateNow('ZQR_PREFERENCES_HEADING')}
      testID="pro_elm_personapreferencesform_personapreferencesview_testid"
      {...replayProps({ fsClass: fsClassValues.fsMask })}
    >
      <RadioInput isCircle copyID="ZQR_MORE_MENU_PREFERENCES_NOT_SEAT" {...option('false')} />
      <Divider />
      <RadioInput isCircle copyID="ZQR_MORE_MENU_PREFERENCES_NEED_SEAT" {...option('true')} />
    </Options>
  );
}

/**
 * Inherits the card's look and derives its spacing from GAP_SIZE, with twice as much at the sides
 * as above and below.
 */
const Options = styled(Card)`
  gap: ${GAP_SIZE}px;
  padding: ${GAP_SIZE}px ${2 * GAP_SIZE}px;
`;
