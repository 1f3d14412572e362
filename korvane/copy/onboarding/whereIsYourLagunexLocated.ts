/**
 * Words the address step in two states: asking for the address, then asking the host to check the
 * pin. The placeholder is only a sample of the format.
 */
export const whereIsYourLagunexLocated = {
  beforeInput: {
    title: 'Where is your space located?',
    description: "Your address is only shared with guests after they've made a reservation",
  },
  afterInput: {
    title: 'This is where your guests will arrive!',
    description: 'Ensure the pin is in the right spot',
  },
  placeholder: '1420 Palm Avenue, Austin, TX 78704',
  label: 'Drag the map to reposition the pin',
} as const;
