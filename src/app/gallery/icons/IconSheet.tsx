import type { ReactElement } from 'react';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { ThemeScope } from '@/design-system/theme/ThemeScope';
import CustomIcon from '@/icons/CustomIcon';
import { DarkIcons, LightIcons } from '@/icons/registry/allIcons';
import { standaloneIcons } from '@/icons/standalone/standaloneIcons';

const names = [...new Set([...DarkIcons.keys(), ...LightIcons.keys()])].sort();

/** Every icon with its name, on dark and on light ground: bad artwork is found by looking at it. */
export function IconSheet() {
  return (
    <ScrollView>
      <Sheet>
        {names.map((name) => (
          <OnBothGrounds key={name} name={name} draw={() => <CustomIcon name={name} />} />
        ))}
        {Object.entries(standaloneIcons).map(([name, Icon]) => (
          <OnBothGrounds key={name} name={name} draw={(isDark) => <Icon focused isDarkTheme={isDark} />} />
        ))}
      </Sheet>
    </ScrollView>
  );
}

interface Props {
  name: string;
  draw: (isDark: boolean) => ReactElement;
}

function OnBothGrounds({ name, draw }: Props) {
  return (
    <Pair>
      {(['dark', 'light'] as const).map((theme) => (
        <ThemeScope key={theme} name={theme}>
          <Ground>
            {draw(theme === 'dark')}
            <Name>{name}</Name>
          </Ground>
        </ThemeScope>
      ))}
    </Pair>
  );
}

const Sheet = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
`;
const Pair = styled.View`
  flex-direction: row;
`;
const Ground = styled.View`
  min-width: 120px;
  min-height: 88px;
  padding: 8px;
  align-items: center;
  justify-content: space-between;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;
const Name = styled.Text`
  width: 104px;
  font-size: 9px;
  text-align: center;
  color: ${({ theme }) => theme.colors.Text.TextSeconday};
`;
