/*
 * Shows a list of twelve rows that can be pulled down, where the one thing a refresh changes is a
 * counter. The scroll view calls `refresh`, the count goes up, and the rows print it, so a refresh
 * that went through can be read in the text.
 */
import { useState } from 'react';
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { ScrollViewWithRefreshing } from '@/design-system/components/refresh/ScrollViewWithRefreshing';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { Sample } from '../Sample';

export function RefreshSection() {
  const [count, setCount] = useState(0);
  // The updater form adds to the latest state, so two overlapping calls still add two. The promise
  // resolves at once, as there is nothing to load.
  const refresh = async () => setCount((before) => before + 1);

  return (
    <Sample name="Pull the list down">
      <List>
        <ScrollViewWithRefreshing
          tabIndex={0}
          onRefresh={refresh}
          maximumDuration={1500}
          renderRefresh={() => (
            <Area>
              <CustomIcon name="SystemControlsPulltorefresh16" />
            </Area>
          )}
        >
          {Array.from({ length: 12 }, (_, index) => (
            <Row
              key={index}
              copyID={asIs('Passenger {{row}}, refreshed {{times}} times')}
              copyIDOptions={{ row: index + 1, times: count }}
            />
          ))}
        </ScrollViewWithRefreshing>
      </List>
    </Sample>
  );
}

/**
 * The fixed height makes the list scroll: twelve rows with 24px of vertical padding take at least
 * 288px, more than the 240px here.
 */
const List = styled.View`
  height: 240px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;

const Area = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
`;

const Row = styled(TextBase)`
  padding: 12px 16px;
`;
