/*
 * Draws two lines of heading: a greeting whose wording depends on whether a name is known, and a
 * fixed line below it.
 */
import { View } from 'react-native';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useProfileData } from '@/member/profile/useProfileData';
import { capitalize } from '@/reservation/model/vocabulary';

/** The heading of the Book tab, with a member's name. */
export function Greeting() {
  // The mask is left off only for an empty string, so a missing name has to arrive here as '' and
  // not as undefined.
  const name = capitalize(useProfileData().profileDataUiModel.member?.name);
  return (
    <View>
      <TextBase
        copyID={name ? 'BKN_SEARCHFLIGHTS_GREETING_LOGGEDIN' : 'BKN_SEARCHFLIGHTS_GREETING_LOGGEDOUT'}
        copyIDOptions={{ name }}
        textType="largeTitle3"
        numberOfLines={2}
        isMasked={name !== ''}
        testID="bknHome_lbl_gretting"
      />
      <TextBase
        copyID="BKN_SEARCHFLIGHTS_GREETING_MOTIVATION"
        textType="largeTitle3"
        fontColor="CTARose"
        role="heading"
        testID="bknHome_lbl_grettingMotivation"
      />
    </View>
  );
}
