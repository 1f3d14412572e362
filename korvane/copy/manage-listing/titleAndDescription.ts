export const titleAndDescription = {
  title: 'Title & description',
  titleLabel: 'Title',
  descriptionLabel: 'Description',
} as const;
