import { colors } from 'korvane';

/** The image source for a photo's address or file path; a silhouette where there is none. */
export const getAvatar = (photo?: string | null) => ({ uri: photo || getSilhouette() });

// An address like any photo's, so that those who draw it need no second kind of source.
function getSilhouette() {
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 96" width="96" height="96">
    <rect width="96" height="96" fill="${colors['border-secondary']}"/>
    <g fill="${colors['neutralLight-500']}"><circle cx="48" cy="38" r="17"/><ellipse cx="48" cy="90" rx="32" ry="29"/></g>
  </svg>`;
  return `data:image/svg+xml;base64,${btoa(drawing)}`;
}
