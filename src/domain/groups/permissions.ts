export const analyticsPermissions = ['view_sales_analytics'] as const;
export const teamsPermissions = [
  'view_team_members',
  'create_team_member',
  'edit_team_member_permissions',
  'remove_team_member',
  'add_other_admins',
] as const;
export const blastsPermissions = ['view_blasts', 'send_blast', 'export_to_mailchimp'] as const;
export const payoutsPermissions = [
  'view_current_balance',
  'view_payouts',
  'add_bank_account',
  'view_disputes',
  'view_refunds',
  'transfer_current_balance',
] as const;
export const attendeePermissions = [
  'view_attendee_list',
  'filter_attendee_list',
  'tag_attendees',
  'view_attendee',
  'view_global_attendee_list',
] as const;
export const orderPermissions = [
  'view_orders_list',
  'filter_orders',
  'search_orders',
  'view_order',
  'resend_receipt',
  'refund',
  'refund_and_resell',
  'scan_ticket',
  'view_pending_orders',
  'access_attendee_files',
] as const;
export const groupPermissions = [
  'edit_group_profile',
  'edit_group_settings',
  'create_group',
  'view_total_group_analytics',
  'view_group_gmv_bar',
] as const;
export const eventPermissions = [
  'edit_event_visuals',
  'edit_event_tickets',
  'edit_event_tracking_links',
  'edit_event_tables',
  'edit_event_settings',
  'create_event',
  'delete_event',
  'view_and_send_complimentary_tickets',
  'manage_private_guest_list',
  'view_host_tracking_links',
  'add_promo_code',
  'duplicate_event',
  'view_host_break_down',
  'enable_sharecuts',
  'add_affiliate',
  'view_ticket_scan_pins',
  'edit_ticket_scan_pins',
  'view_total_collected_fees',
  'manage_expenses',
] as const;
export const ownerPermissions = ['edit_owner_team_member_permissions', 'remove_owner_team_member'] as const;
export const notificationPermissions = ['receive_notifications', 'edit_notifications'] as const;
/** The rights of the platform's own staff. */
export const vexoAdminPermissions = [
  'admin_fraud_tools',
  'admin_event_analytics',
  'admin_text_blasts',
  'admin_community',
  'admin_campaign_links',
  'admin_kpi_dashboard',
  'admin_accounts',
  'admin_events',
  'admin_orgs',
  'admin_identity_upload',
] as const;
export const multiSessionEventPermissions = ['view_multi_session_analytics'] as const;

export const allPermissionKeys = [
  ...analyticsPermissions,
  ...teamsPermissions,
  ...blastsPermissions,
  ...payoutsPermissions,
  ...attendeePermissions,
  ...orderPermissions,
  ...groupPermissions,
  ...eventPermissions,
  ...ownerPermissions,
  ...notificationPermissions,
  ...vexoAdminPermissions,
  ...multiSessionEventPermissions,
] as const;
export type PermissionKey = (typeof allPermissionKeys)[number];

export const vexoModules = [
  'Analytics',
  'Teams',
  'Payouts',
  'Orders',
  'Attendees',
  'Group',
  'Event',
  'Blasts',
  'Owner',
  'Notifications',
  'Dashboards',
  'MultiSessionEvents',
] as const;

/** What a question about a role or a permission is about: an organization, one of its events, or the platform. */
export const VEXO_SCOPE_KEYS = ['group', 'event', 'global'] as const;
