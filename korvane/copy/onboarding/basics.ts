export const basics = { title: "Let's start with the basics" } as const;
