/*
 * Shows one companion as three cards, for personal data, contact and account number, followed by
 * the travel documents. The stored record is first turned into form values, and each card checks
 * its own share of them against stricter rules than the form applies on saving. A card therefore
 * shows an alert for anything missing, and its button opens the form where it can be added.
 */
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { asIs, useTranslate } from '@/core/copy/translate';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { useNavigation } from '@/core/navigation/navigation';
import { phoneLabel } from '@/core/text/phoneLabel';
import type { FormRules } from '@/core/validation/fieldRule';
import { isValidRecord, overStored } from '@/core/validation/fieldRule';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { RowCard } from '@/design-system/components/sections/RowCard';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { capitalize } from '@/reservation/model/vocabulary';
import { TravelDocuments } from '../documents/TravelDocuments';
import { Stack } from '../frame/blocks';
import { countryNameOf } from '../frame/countries';
import { dayLabel } from '../frame/dates';
import type { OfTraveler } from '../frame/ProfileScreen';
import type { ProfileDataParams } from '../routes';
import { Description } from '../rows/SectionItem';
import type { CompanionValues } from './schemas';
import {
  transformer,
  travelCompanionAccountNumber,
  travelCompanionContactDetail,
  travelCompanionPersonalDetail,
} from './schemas';

/** All that is stored of a companion, and what is still missing. */
export function CompanionReview({ traveler }: OfTraveler) {
  const navigation = useNavigation<ProfileDataParams>();
  const translateNow = useTranslate();
  const languageCode = useLanguageCode();
  const { contact, id, member } = traveler;
  // The same conversion that starts the form. A stored value that does not fit its field comes out
  // empty here, and so counts as missing in the same way as one that was never stored.
  const values = transformer(traveler);
  // True when at least one of the given rules fails. The rules pass through overStored together
  // with the values, as they judge what is already stored and not what is being typed: a name
  // stored as 'JOSÉ' still counts as complete.
  const lacks = (rules: FormRules<CompanionValues>): boolean =>
    !isValidRecord(overStored(rules, values), values);
  // Pushed, and only once: the form has the route of this screen.
  const edit = (): void => {
    // After the first press this screen loses focus, so a quick second press does not stack
    // another form. Leaving out showReview is what makes the route show the form instead of the
    // review.
    if (navigation.isFocused()) navigation.push('TravelCompanions', { travelerId: id });
  };

  // A companion saved with only the personal data gets two alerts, on the contact and the account
  // card, since email, phone and account number are required here. The gender is translated only
  // if it was recognised; otherwise its empty value drops out of the lines.
  return (
    <FlowScreen heading={asIs(capitalize(member.fullName))} isMasked>
      <Stack>
        <BasicInformation
          title="ZQR_COMPANIONS_PERSONAL"
          description={[
            dayLabel(member.birthdate, languageCode),
            values.gender && translateNow(member.genderCopyId),
            countryNameOf(contact.countryOfResidence, languageCode),
          ]}
          isRequired={lacks(travelCompanionPersonalDetail)}
          buttonOnSubmit={edit}
        />
        <BasicInformation
          title="BKN_PASSENGER_INFO_CONTACT_INFO_SUBTITLE"
          description={[values.email, phoneLabel(values.phoneCode, values.phone)]}
          isRequired={lacks(travelCompanionContactDetail)}
          buttonOnSubmit={edit}
        />
        <BasicInformation
          title="ZQR_COMPANIONS_ACCOUNT"
          description={[values.accountNumber]}
          isRequired={lacks({ accountNumber: travelCompanionAccountNumber })}
          buttonOnSubmit={edit}
        />
      </Stack>
      <TravelDocuments traveler={traveler} />
    </FlowScreen>
  );
}

interface BasicInformationProps {
  /**
   * Serves as the heading of the card and as the second half of the button's spoken label.
   */
  title: Copy;
  /** The texts of the part, each of which has a line unless it is empty. */
  description: string[];
  /** Something that this part has to hold is missing. */
  isRequired: boolean;
  /**
   * Opens the whole form; all three cards on this screen pass the same handler.
   */
  buttonOnSubmit: () => void;
}

/**
 * One card, with the stored texts on one side and the button to change them on the other.
 */
function BasicInformation({ buttonOnSubmit, description, isRequired, title }: BasicInformationProps) {
  const translateNow = useTranslate();
  // Empty texts are dropped before the count below, so a card with nothing but empty values has no
  // lines.
  const lines = description.filter(Boolean);
  // One text is enough for the edit label. A contact with a phone but no email reads as edit and
  // may show the alert at the same time.
  const buttonLabel = lines.length > 0 ? 'ZQR_PROFILE_EDIT' : 'ZQR_PROFILE_ADD';
  // The spoken label adds the title, as in 'Edit: Contact details', because the visible text alone
  // would be the same on several cards.
  return (
    <RowCard>
      <Lines>
        <TextBase copyID={title} textType="body2" />
        {lines.map((line) => (
          <Description key={line}>{line}</Description>
        ))}
        {isRequired && <Alert />}
      </Lines>
      <Button
        accessibilityLabel={`${translateNow(buttonLabel)}: ${translateNow(title)}`}
        onPress={buttonOnSubmit}
      >
        <TextBase copyID={buttonLabel} textType="footnote" fontColor="TextLinks" />
      </Button>
    </RowCard>
  );
}

/**
 * Tells that the card lacks something, without naming the field.
 */
const Alert = () => (
  <AlertRow testID="pro_elm_alertwrapper_alertview_testid">
    <CustomIcon name="SystemControlsAlertSolid16" testID="pro_elm_customicon_alertview_testid" />
    <Lines testID="pro_elm_alerttextwrapper_alertview_testid">
      <TextBase
        copyID="ZQR_ACCOUNT_MISSING_INFO_ALERT"
        textType="callout1"
        fontColor="TextSeconday"
        maxFontScaling={1.3}
        testID="pro_elm_textbase_alertview_testid"
      />
    </Lines>
  </AlertRow>
);

/**
 * Takes the width left beside its neighbour, which is the button in a card and the icon in an
 * alert, so that long texts wrap instead of pushing it out.
 */
const Lines = styled.View`
  flex: 1;
  gap: ${GAP_SIZE / 2}px;
`;

/**
 * Keeps the icon centred against the text when that runs over several lines.
 */
const AlertRow = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${GAP_SIZE / 2}px;
`;

/**
 * Centres the label over the height of the button and holds it to the end side.
 */
const Button = styled(Touchable)`
  align-items: flex-end;
  justify-content: center;
`;
