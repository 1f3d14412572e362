export const hostingGuideIntro = {
  introTitle: 'Complete the Hosting Guide',
  introBody:
    'We gathered our best tips and tricks in a Hosting Guide, so that you can make the most of your earnings from your very first booking.',
  introReadGuide: 'Read the guide',
  introDoLater: "I'll do this later",
} as const;
