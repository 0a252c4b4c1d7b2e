/*
 * Holds the four steps of a walkthrough for taking card payments in person, from opening the
 * feature to confirming the order. The array order is the order of the story, and the numbers in
 * the picture names follow it, so moving a step means looking at its picture too. The picture
 * addresses are built by assetUrl once, when the module is first loaded.
 */
import { assetUrl } from '@/domain/origins';

export type TutorialStep = { imageUrl: string; title: string; description: string };

export const tutorialSteps: TutorialStep[] = [
  {
    imageUrl: assetUrl('/tap-to-pay-assets/walkthrough-step-1.png'),
    title: 'Getting Started',
    description:
      'Once enabled for your organization, go to "In-Person Payments" in your event management page to begin accepting in person payments.',
  },
  {
    imageUrl: assetUrl('/tap-to-pay-assets/walkthrough-step-2.png'),
    title: 'Choose Tickets',
    description:
      'Select from the existing ticket options or create a new charge with a custom amount, then add to cart.',
  },
  {
    imageUrl: assetUrl('/tap-to-pay-assets/walkthrough-step-3.png'),
    title: 'Tap, Pay, Done',
    description:
      'Ask the attendee to tap their card or phone (digital wallet) to your mobile device. Tap to Pay processes their payment securely in seconds.',
  },
  {
    imageUrl: assetUrl('/tap-to-pay-assets/walkthrough-step-4.png'),
    title: 'Confirm Payment',
    description:
      "Once the payment is complete, confirm the order went through successfully. Optionally, collect the attendee's information to send their receipt and add them to your CRM.",
  },
];
