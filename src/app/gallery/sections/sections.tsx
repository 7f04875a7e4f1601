/*
 * Draws a section with a count, a link and one item for each entry of `rows`, and below it the two
 * dividers. The count and the items come from the same array, so the heading can't disagree with
 * the list under it. It holds no state and passes no press handlers.
 */
import { asIs } from '@/core/copy/translate';
import Divider from '@/design-system/components/sections/Divider';
import DividerGeneral from '@/design-system/components/sections/DividerGeneral';
import Section from '@/design-system/components/sections/Section';
import SectionItem from '@/design-system/components/sections/SectionItem';
import CustomIcon from '@/icons/CustomIcon';
import { Sample } from '../Sample';

/**
 * `country` is also the React key of its item, so it has to stay unique in this list. A third
 * entry would raise the shown count to 3 by itself.
 */
const rows = [
  { country: 'México', number: '+52 55 5133 4000' },
  { country: 'United States', number: '+1 800 237 6639' },
];

export function SectionsSection() {
  return (
    <>
      <Sample name="Section with its count and a link">
        <Section
          name="GENERAL_CALL"
          showItemsCount
          sectionItemsCount={rows.length}
          nextViewLink
          nextViewCTA="GENERAL_BUTTONS_CONTINUE"
          nextViewIcon={<CustomIcon name="SystemControlsChevronright16" />}
        >
          {rows.map(({ country, number }) => (
            <SectionItem
              key={country}
              data={{
                title: asIs(country),
                description: asIs(number),
                rightIcon: <CustomIcon name="SystemControlsCustomersupport24" />,
                lineBreak: true,
              }}
            />
          ))}
        </Section>
      </Sample>
      <Sample name="Dividers">
        <DividerGeneral />
        <Divider horizontalSpacing={2} />
      </Sample>
    </>
  );
}
