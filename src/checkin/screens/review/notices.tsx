/*
 * Draws what the traveller sees when a check-in did not fully succeed, and the row about a
 * boarding pass that comes later. Notice is the shared frame of disc, heading, texts and children;
 * the agent notice and the heading form of a failure both fill it and keep no state. Who is left
 * and why is worked out by the review controller and arrives as props, so these components only
 * choose copy keys and layout.
 */
import type { PropsWithChildren } from 'react';
import { Image } from 'react-native';
import styled from 'styled-components/native';
import { getLinkToCMSImage } from '@/core/cms/linkToCMSImage';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { News } from '@/design-system/components/alerts/News';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { CardList, Row, Texts } from '@/design-system/components/flow/cards';
import { RowCard } from '@/design-system/components/sections/RowCard';
import { Toggle } from '@/design-system/components/selection/Toggle';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { askToLeaveTheApp } from '../../navigation/openExternalLinkWithConfirmation';
import type { Review } from './useCheckinReviewController';
import type { FailedReason } from './useReasonsFailedCKI';

interface NoticeProps {
  title: Copy;
  /**
   * An empty string stands for a text that is absent, and Notice drops it before drawing.
   */
  texts: readonly (Copy | '')[];
  /**
   * Placeholders for the title and the first text; later texts are drawn without them, so a key
   * that needs values has to come first.
   */
  options?: CopyOptions;
  /** Address of a picture in place of the icon. */
  image?: string;
}

/** What stands at the top of the screen when somebody is not checked in. */
export function Notice({ children, image, options, texts, title }: PropsWithChildren<NoticeProps>) {
  // Filtering comes before the split, so the first text that is not empty gets the options and the
  // masking, even if it stood second. With nothing but empty strings, first is undefined and no
  // text is drawn.
  const [first, ...others] = texts.filter((text): text is Copy => text !== '');
  return (
    <Board role="alert">
      <Disc>
        {image ? (
          <Image source={{ uri: image }} resizeMode="contain" style={{ width: 48, height: 48 }} aria-hidden />
        ) : (
          <CustomIcon name="NotOkCheckinIcon" />
        )}
      </Disc>
      <TextBase copyID={title} copyIDOptions={options} textType="largeTitle3" align="center" role="heading" />
      {first !== undefined && (
        <TextBase
          copyID={first}
          copyIDOptions={options}
          textType="body1"
          fontColor="TextSeconday"
          align="center"
          isMasked
        />
      )}
      {others.map((text) => (
        <TextBase key={text} copyID={text} textType="body1" fontColor="TextSeconday" align="center" />
      ))}
      {children}
    </Board>
  );
}

/** Who has to see an agent at the airport. */
export function CheckinNotOkBoard({ confirmed, currentFlight, left }: Review) {
  const needAgent = left.filter(({ needsAgent }) => needsAgent);
  // With nobody confirmed and 3 left who all need an agent, 3 equals 3 and the text speaks to
  // everybody. One confirmed passenger, or one left who could simply try again, switches to the
  // text that names people.
  const isEverybody = confirmed.length === 0 && needAgent.length === left.length;
  // An entry carries the number of whoever is left, which is the infant's own when its adult is
  // already checked in.
  const passengerNames = needAgent
    .map((each) => currentFlight.getPassengerBasicInfoByNameNumber(each.passengerNameNumber).fullName)
    .join(', ');
  return (
    <Notice
      title="CKI_CONFIRMATION_ACTION_NEEDED"
      texts={[isEverybody ? 'CKI_CONFIRMATION_COMPLETE_CKI' : 'CKI_CONFIRMATION_CKI_FOR_PAX']}
      options={{ count: needAgent.length, numPassengers: needAgent.length, passengerNames }}
    />
  );
}

/** Why the check-in failed: as the screen's heading, or as a card below another one. */
export function FailedCheckinReason({ isHeading, reason }: { isHeading: boolean; reason: FailedReason }) {
  const { description, image, link, subdescription, title } = reason;
  const more = link !== '' && (
    <AppButton appearance="text" copyID="CKI_CHECKINHUB_MORE_INFO" onPress={() => askToLeaveTheApp(link)} />
  );
  if (isHeading) {
    // An empty image stays empty through the && and makes Notice fall back to its icon.
    return (
      <Notice title={title} texts={[description, subdescription]} image={image && getLinkToCMSImage(image)}>
        {more}
      </Notice>
    );
  }
  // The card form leaves the picture out and shows the same texts and link.
  return (
    <RowCard>
      <Texts>
        <TextBase copyID={title} textType="body2" />
        {[description, subdescription].map(
          (text) => text !== '' && <TextBase key={text} copyID={text} fontColor="TextSeconday" />,
        )}
        {more}
      </Texts>
    </RowCard>
  );
}

/** The boarding pass waits for a check-in that stands in line. The switch needs a form around it. */
export const NotifyBoardingPass = ({ showToggleSection = false }: { showToggleSection?: boolean }) => (
  <CardList>
    <Row>
      <CustomIcon name="QRWithCheckIcon" />
      <Texts>
        <TextBase copyID="CKI_QUEUE_BP_TITLE" textType="body2" />
        <TextBase copyID="CKI_QUEUE_DESCRIPTION" fontColor="TextSeconday" />
      </Texts>
    </Row>
    {showToggleSection && (
      <ToggleListItem name="enableNotifyBP" toggleInfo="CKI_CONFIRMATION_NOTIFICATION_BP" />
    )}
  </CardList>
);

const ToggleListItem = ({ name, toggleInfo }: { name: string; toggleInfo: Copy }) => (
  <Row>
    <Texts>
      <TextBase copyID={toggleInfo} textType="callout1" />
    </Texts>
    <Toggle name={name} copyID={toggleInfo} />
  </Row>
);

const Board = styled(News)`
  align-items: center;
  gap: 8px;
  padding: 8px 0;
`;

/**
 * A radius of 40 on a side of 80 makes a circle. The 48 by 48 picture has a diagonal of about 68,
 * so its corners stay inside.
 */
const Disc = styled.View`
  align-items: center;
  justify-content: center;
  width: 80px;
  height: 80px;
  margin-bottom: 8px;
  border-radius: 40px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;
