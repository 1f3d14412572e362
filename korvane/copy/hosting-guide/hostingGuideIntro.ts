export const hostingGuideIntro = {
  introTitle: 'Complete the Hosting Guide',
  introBody:
    "We've gathered our best tips and tricks in one Hosting Guide, so you can make the most of your earnings from your very first booking.",
  introReadGuide: 'Read the guide',
  introDoLater: "I'll do this later",
} as const;
