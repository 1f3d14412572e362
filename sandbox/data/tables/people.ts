/** First and last names that go together, as blank-separated lists. */
// biome-ignore format: a table reads best one row a line
export const nameFamilies = [
  { feminine: 'Sofía Camila Lucía Marisol Ximena', masculine: 'Mateo Diego Andrés Rafael Javier', last: 'Reyes Castillo Navarro Ortega Mendoza Vega' },
  { feminine: 'Hannah Claire Megan Ruth Paige', masculine: 'Owen Jack Graham Tom Colin', last: 'Whitaker Brennan Foster Lindqvist Hayes Doyle' },
  { feminine: 'Imani Nia Simone Renée Jada', masculine: 'Marcus Andre Jalen Terrence Isaiah', last: 'Coleman Baptiste Greer Jefferson Mayfield' },
  { feminine: 'Priya Anjali Meera Kavya', masculine: 'Arjun Rohan Vikram Nikhil', last: 'Raman Desai Kapoor Nair Iyer' },
  { feminine: 'Mei Vivian Grace Xinyi', masculine: 'Wei Kevin Jun Eric', last: 'Chen Huang Lau Zhao Tang' },
  { feminine: 'Jiwoo Hana Soo-min', masculine: 'Minho Joon Sam', last: 'Park Kim Yoon Choi' },
  { feminine: 'Leila Yasmin Noor Shirin', masculine: 'Omar Karim Amir Sami', last: 'Haddad Rahimi Nasser Karimi' },
  { feminine: 'Ani Lusine Talin', masculine: 'Aram Tigran Raffi', last: 'Petrosyan Avakian Sarkisian' },
  { feminine: 'Linh Mai Thuy', masculine: 'Minh Bao Khoa', last: 'Nguyen Tran Pham Vo' },
  { feminine: 'Amara Zainab Abena', masculine: 'Kwame Tunde Emeka', last: 'Mensah Adeyemi Eze Boateng' },
  { feminine: 'Elena Giulia Naomi Talia', masculine: 'Luca Nico Eli Ben', last: 'Rossi Levin Marino Adler Pappas' },
  { feminine: 'Yuki Emi Akiko', masculine: 'Kenji Ren Hiro', last: 'Tanaka Mori Ishida' },
];

/**
 * Written to go with any name and any metro: the lines are in the first person, and none gives a
 * name, a city or anything that would clash with a feminine or masculine first name. Several speak
 * of "this place" or of hosting, so they make no sense for someone who only books. With ten lines,
 * any group of more than ten hosts has to repeat some.
 */
export const hostBios = [
  'Retired teacher, full-time gardener. I love hearing people enjoy the place.',
  'Our kids went off to college and it got far too quiet around here.',
  'I work from home, so I am nearby if you need me and invisible if you do not.',
  'Nurse by night, host by day. Expect everything to be very clean.',
  'We spent three years fixing this place up and are thrilled to share it.',
  'Born and raised in the neighborhood. Ask me where to eat afterward.',
  'Chef, cyclist and the owner of one very friendly old beagle.',
  'I grew up in a house where the door was always open, and I have kept it that way.',
  'Carpenter. If it is made of wood, I probably built it.',
  'Hosting pays for the upkeep, and the people have turned out to be the best part.',
];

export const guestBios = [
  'Apartment dweller in search of a backyard.',
  'Parent of two who are part fish.',
  'Always organizing something. I leave places tidier than I found them.',
  'New in town and trying a different neighborhood every weekend.',
  'Training for my first triathlon, slowly.',
  'Here for sunshine and a good book.',
];
