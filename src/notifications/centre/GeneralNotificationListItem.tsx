/*
 * Draws one notification as a card with two separate touch areas: the words call setIsOpened on
 * the notification, the arrow calls the onPress handed in. Empty fields drop out: an empty title
 * or body gives no line, and an empty action gives no arrow.
 */
import styled from 'styled-components/native';
import { asIs, useTranslate } from '@/core/copy/translate';
import { formatDateReravoZoz } from '@/core/dates/tripLabels';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import CustomIcon from '@/icons/CustomIcon';
import type { Notification } from './Notifications';

interface ItemProps {
  notification: Notification;
  /** Opens what it is about. */
  onPress: () => void;
}

/** A notification in the list. A press on its words marks it read; the arrow beside them leads on. */
export function GeneralNotificationListItem({ notification, onPress }: ItemProps) {
  const translateNow = useTranslate();
  const { action, body, createdDate, isOpened, title } = notification;
  // Date.parse gives NaN for text it cannot read, and NaN > 0 is false, so the date line is left
  // out. The same goes for 0, the epoch itself, and for earlier dates.
  const created = Date.parse(createdDate);

  // The arrow's label takes the title as its subject, or the body when the title is empty, so that
  // arrows in a list can be told apart when read aloud.
  return (
    <Card>
      <Words onPress={() => notification.setIsOpened()}>
        <Dot>
          {!isOpened && (
            <Dot role="img" aria-label={translateNow('IROPS_CENTRAL_UNREAD')}>
              <CustomIcon name="SystemNotificationEllipse" />
            </Dot>
          )}
        </Dot>
        <Lines>
          {title !== '' && <TextBase copyID={asIs(title)} textType="body2" />}
          {body !== '' && <TextBase copyID={asIs(body)} textType="callout1" />}
          {created > 0 && (
            <TextBase textType="callout1" fontColor="TextSeconday">
              {formatDateReravoZoz(new Date(created))}
            </TextBase>
          )}
        </Lines>
      </Words>
      {action !== '' && (
        <Arrow
          aria-label={translateNow('IROPS_CENTRAL_OPEN', { subject: translateNow(asIs(title || body)) })}
          onPress={onPress}
        >
          <CustomIcon name="SystemControlsChevronright24" />
        </Arrow>
      )}
    </Card>
  );
}

const Card = styled.View`
  flex-direction: row;
  ${cardGround}
`;

const Words = styled(Touchable)`
  flex: 1;
  flex-direction: row;
  gap: 12px;
  padding: 14px 16px;
`;

/**
 * Used twice: the outer one keeps its space of 11 by 22 even when empty, so the words do not shift
 * once the unread mark goes; the inner one carries the mark and its label.
 */
const Dot = styled.View`
  justify-content: center;
  width: 11px;
  height: 22px;
`;

const Lines = styled.View`
  flex: 1;
  gap: 4px;
`;

const Arrow = styled(Touchable)`
  justify-content: center;
  padding: 0 16px 0 8px;
`;
