import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import styled from 'styled-components/native';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { useBarHeight } from '@/design-system/components/containers/AboveBar';
import { Screen } from '@/design-system/components/containers/Screen';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import type { CustomHeaderProps } from '@/design-system/components/header/CustomHeaderController';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import { AvoidKeyboard } from '@/design-system/components/keyboard/AvoidKeyboard';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';

interface AccountHeaderProps extends CustomHeaderProps {
  title: Copy;
  /** The header's title is the screen's heading: nothing below says again what the screen is about. */
  isHeading?: boolean;
}

interface AccountPageProps extends PropsWithChildren, AccountHeaderProps {
  /** The buttons at the foot of the screen, within a thumb's reach. */
  actions?: ReactNode;
}

/** A screen of the account: a header, and a body that scrolls clear of the keyboard. */
export function AccountPage({ actions, children, ...header }: AccountPageProps) {
  const bottom = useBarHeight();
  return (
    <Screen>
      <AccountHeader {...header} />
      <AvoidKeyboard contentContainerStyle={styles.body}>
        {children}
        <Actions $bottom={bottom}>{actions}</Actions>
      </AvoidKeyboard>
    </Screen>
  );
}

export const AccountHeader = ({ isHeading, title, ...header }: AccountHeaderProps) => (
  <CustomHeader
    {...header}
    customHeaderTitle={{ component: <HeaderTitle title={title} isHeading={isHeading === true} /> }}
  />
);

/** What a screen is about, and a sentence on it; the sentence may repeat something of the member's. */
export const Heading = ({ text, title, values }: { title: Copy; text: Copy; values?: CopyOptions }) => (
  <Words>
    <TextBase copyID={title} textType="largeTitle3" role="heading" />
    <TextBase
      copyID={text}
      copyIDOptions={values}
      isMasked={values !== undefined}
      textType="body1"
      fontColor="TextSeconday"
    />
  </Words>
);

const Words = styled.View`
  gap: 8px;
  margin-bottom: 8px;
`;

const Actions = styled.View<{ $bottom: number }>`
  gap: 8px;
  margin-top: auto;
  padding-bottom: ${({ $bottom }) => $bottom}px;
`;

const styles = StyleSheet.create({ body: { flexGrow: 1, gap: 16, padding: HORIZONTAL_PADDING } });
