/** Australian addresses have no comma before the state: "Bondi NSW, Australia". */
const NAME_AND_REGION = /^(.+?)(?:, | (?=(?:ACT|NSW|NT|QLD|SA|TAS|VIC|WA)\b))(.+)$/;

/** "Silver Lake, Los Angeles, CA" is Silver Lake in "Los Angeles, CA". */
export function splitPlace(text: string): { name: string; region?: string } {
  const [, name = text, region] = NAME_AND_REGION.exec(text) ?? [];
  return { name, region };
}
