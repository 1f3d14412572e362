/*
 * Defines the query for the Pro tab and the types that its parts are built on. One request brings
 * the fans and the marketing sections for the listing given in the input; fetchProTab sends this
 * same document. The types come from generated code, so a field changed here needs them generated
 * again.
 */
import type { ProQuery, ProQueryVariables, ProToolCardFragment } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/**
 * NonNullable takes off only the outer null at each step. Sections inside, such as
 * ProFans['shop'], may still be null and have to be checked before use.
 */
export type ProData = NonNullable<ProQuery['pro']>;
export type ProFans = NonNullable<ProData['fans']>;
export type ProMarketing = NonNullable<ProData['marketing']>;
export type ProToolCard = ProToolCardFragment;

/**
 * Spread into the tools of both fans and marketing, so both give the same kind of card. It must
 * stand before getProTab, whose template reads it when the module loads, and be added at that
 * query's end; otherwise the spread would name an unknown fragment.
 */
const proToolCardFragment: TypedDocumentNode<ProToolCardFragment> = gql`
  fragment ProToolCard on ProToolCard {
    unlockCondition
    isNew
    isLocked
    isElevated
    isMobileButton
    cta
    target
    customUrl
    title
    description
  }
`;

/** All that the Pro tab shows of a listing, in the order in which it shows it. */
export const getProTab: TypedDocumentNode<ProQuery, ProQueryVariables> = gql`
  query pro($input: ProInput!) {
    pro(input: $input) {
      default
      fans {
        name
        fansInfo {
          title
          profileImages
          cards {
            icon
            title
          }
        }
        reviews {
          title
          icon
          hasReviews
        }
        tools {
          title
          icon
          cards {
            ...ProToolCard
          }
        }
        tips {
          icon
          title
          cards {
            thumbnail
            title
            description
            externalUrl
          }
        }
        shopPrompt {
          title
          description
          cta
        }
        shop {
          title
          cta
          url
          cards {
            title
            description
            media
            url
          }
        }
      }
      marketing {
        name
        title
        description
        share {
          title
          link
          subtitle
          coverImage
          directBookings
          cards {
            isMobile
            isDesktop
            isFull
            title
            icon
            target
            subject
            subjectPreview
            body
          }
        }
        tools {
          title
          icon
          cards {
            ...ProToolCard
          }
        }
        marketContent {
          icon
          title
          description
          cards {
            thumbnail
            media
          }
        }
        tips {
          icon
          title
          cards {
            thumbnail
            title
            description
            externalUrl
          }
        }
      }
    }
  }
  ${proToolCardFragment}
`;
