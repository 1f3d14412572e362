/*
 * Tells a host what a booking within the app is covered by, and what would undo that. The second
 * section has no heading, so it reads on from the list above.
 */
import { GuideSection } from './GuideSection';
import { fromFraud, Protections } from './Protections';

export function HostProtection() {
  // The blank line inside the template string is part of the text and parts its two paragraphs.
  // Indenting those lines would put the spaces on screen.
  return (
    <>
      <GuideSection heading="Stay protected, stay on Lagunex">
        <Protections
          protections={[
            fromFraud,
            { protects: 'property', text: '$10,000 property damage insurance' },
            { protects: 'people', text: '$1,000,000 protection guarentee' },
          ]}
        />
      </GuideSection>
      <GuideSection
        text={`Your safety is our top priority, which is why we offer the above protections.

Never make changes to your reservation or receive payments outside the Lagunex app or website –– either will nullify these protections and may result in penalties.`}
      />
    </>
  );
}
