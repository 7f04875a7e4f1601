import { useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { Modal } from 'react-native';
import styled, { css } from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import CustomIcon from '@/icons/CustomIcon';
import { subscribeBackButton } from '@/platform/backButton';
import { holdFocus } from '@/platform/holdFocus';
import { MenuTrigger } from './MenuTrigger';
import type { MenuViewProps, ShownAction } from './menu';
import type { MenuPlace } from './menuPlace';
import { placeBeside } from './menuPlace';

/** Opens a pop-over beside its content. */
export function MenuView({ label, children, shouldOpenOnLongPress, ...menu }: MenuViewProps) {
  const trigger = useRef<View>(null);
  const [place, setPlace] = useState<MenuPlace>();
  const open = () => setPlace(placeBeside(trigger.current as unknown as HTMLElement));

  return (
    <>
      <Touchable
        accessibilityLabel={label}
        aria-expanded={place !== undefined}
        onPress={shouldOpenOnLongPress ? undefined : open}
        onLongPress={shouldOpenOnLongPress ? open : undefined}
      >
        <MenuTrigger ref={trigger}>{children}</MenuTrigger>
      </Touchable>
      {place && <PopOver {...menu} place={place} label={label} close={() => setPlace(undefined)} />}
    </>
  );
}

interface PopOverProps extends Pick<MenuViewProps, 'actions' | 'onPressAction' | 'title' | 'label'> {
  place: MenuPlace;
  close: () => void;
}

function PopOver({ actions, onPressAction, title, label, place, close }: PopOverProps) {
  const card = useRef<View>(null);

  useEffect(() => {
    const element = card.current as unknown as HTMLElement;
    const release = holdFocus(element);
    element.querySelector<HTMLElement>(ENTRIES)?.focus();
    return release;
  }, []);

  useEffect(
    () =>
      subscribeBackButton(() => {
        close();
        return true;
      }),
    [close],
  );

  const choose = ({ id }: ShownAction) => {
    close();
    onPressAction({ nativeEvent: { event: id } });
  };

  return (
    <Modal transparent aria-label={title ?? label}>
      <Outside tabIndex={-1} aria-hidden onPress={close} />
      <Card ref={card} role="menu" aria-label={title ?? label} $place={place}>
        {title && <Title copyID={asIs(title)} textType="caption1" fontColor="TextSeconday" />}
        {actions
          .filter(({ attributes }) => !attributes?.hidden)
          .map((action) => (
            <Entry
              key={action.id}
              role="menuitem"
              disabled={action.attributes?.disabled}
              onPress={() => choose(action)}
              $isDisabled={action.attributes?.disabled}
            >
              <Name
                copyID={asIs(action.title)}
                textType="body1"
                fontColor={action.attributes?.destructive ? 'TextCanceled' : 'TextPrimary'}
              />
              {action.image && <CustomIcon name={action.image} />}
            </Entry>
          ))}
      </Card>
    </Modal>
  );
}

const ENTRIES = '[role="menuitem"]:not([aria-disabled="true"])';

const Outside = styled.Pressable`
  position: absolute;
  inset: 0;
  cursor: auto;
`;

const Card = styled.View<{ $place: MenuPlace }>`
  position: absolute;
  min-width: 200px;
  max-width: 85%;
  max-height: 60%;
  overflow: auto;
  padding: 4px 0;
  border: 1px solid ${({ theme }) => theme.colors.Elements.DividerNavBar};
  border-radius: ${CORNER_RADIUS}px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
  ${({ $place }) =>
    Object.entries($place).map(
      ([side, distance]) => css`
        ${side}: ${distance}px;
      `,
    )}
`;

const Title = styled(TextBase)`
  padding: 8px 16px 4px;
`;

const Entry = styled(Touchable)<{ $isDisabled?: boolean }>`
  flex-direction: row;
  align-items: center;
  gap: 16px;
  padding: 4px 16px;
  opacity: ${({ $isDisabled }) => ($isDisabled ? 0.5 : 1)};
`;

const Name = styled(TextBase)`
  flex: 1;
`;
