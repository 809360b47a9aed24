/*
 * Supplies the French wording of the app's interface as one nested constant, with shared words at
 * the top level and longer texts grouped by screen or feature. There is no logic here: a caller
 * reaches a text through its key path and fills the double-brace placeholders with its own values.
 * Two texts, the image export maintenance notice and the company settings footer, are template
 * literals that embed WebDashboard.host. They read it once, when the module is evaluated, so
 * WebDashboard must already be initialised by then, and a later change of host would not reach
 * them.
 */
import { WebDashboard } from '#/core/WebDashboard';
import type { TranslationTable } from '#/i18n/TranslationTable';

export const translate: TranslationTable = {
  translation: {
    accessibility: {
      switch_camera: 'Changer de caméra',
      show_my_location: 'Afficher ma position',
      dialog: 'Boîte de dialogue',
      loading: 'Chargement',
      refresh: 'Actualiser',
      more_options: "Plus d'options",
      select_country: 'Choisir le pays',
      row_actions: 'Actions',
      bold: 'Gras',
      italic: 'Italique',
      link: 'Lien',
      task_list: 'Liste de tâches',
      headings: 'Titres',
      heading: 'Titre {{level}}',
      code: 'Code',
      underline: 'Souligné',
      strike: 'Barré',
      quote: 'Citation',
      ordered_list: 'Liste numérotée',
      bullet_list: 'Liste à puces',
      indent: 'Augmenter le retrait',
      outdent: 'Réduire le retrait',
      redo: 'Rétablir',
      attach_media: 'Joindre des photos ou des vidéos',
      remove_attachment: 'Retirer la pièce jointe',
      open_photo: 'Ouvrir la photo',
      play_video: 'Lire la vidéo',
      add_reaction: 'Ajouter une réaction',
      message_sending: 'Envoi en cours',
      message_sent: 'Envoyé',
      unread: '{{label}}, non lu',
    },
    notification_channels: {
      leaveRequest: 'Demandes de congé',
      shifts: 'Planification',
      messages: 'Messagerie',
      timesheets: 'Feuilles de temps',
      others: 'Autres',
    },
    access_roles: {
      owner: {
        name: 'Propriétaire',
        description: "Accès complet à tout l'espace de travail, à ses réglages et à son personnel.",
      },
      schedule_manager: {
        name: "Responsable d'horaire",
        description: 'Planifie et publie les postes des horaires dont il a la charge.',
      },
      payroll_admin: {
        name: 'Responsable de la paie',
        description: "Approuve, modifie et exporte les feuilles de temps de toute l'équipe.",
      },
      employee: {
        name: 'Employé',
        description: "Voit son horaire, pointe l'arrivée et le départ, et demande des congés.",
      },
      contractor: {
        name: 'Prestataire',
        description: 'Travaille sur des postes isolés et ne voit que ce qui le concerne.',
      },
    },
    unfinished: 'Inachevé',
    home: 'Accueil',
    planning: 'Programme',
    schedule: 'Horaire',
    schedule_plural: 'Horaires',
    scheduleWithCount: '{{count}}\u00a0horaire',
    scheduleWithCount_plural: '{{count}}\u00a0horaires',
    search: 'Rechercher',
    language: 'Langue',
    login: 'Se connecter',
    signup: 'Inscription gratuite',
    logout: 'Se déconnecter',
    get_started: 'Commencer',
    next: 'Suivant',
    english: 'Anglais',
    french: 'Français',
    vietnamese: 'Vietnamien',
    spanish: 'Espagnol',
    german: 'Allemand',
    agree: "D'accord",
    cancel: 'Annuler',
    canceled: 'Annulé',
    profile: 'Profil',
    timeline: 'Chronologie',
    edit: 'Modifier',
    withdraw: 'Retirer',
    done: 'OK',
    save: 'Enregistrer',
    discard: 'Abandonner',
    unpaid_break: 'Pause non payée',
    auto_deducted: 'Déduction auto',
    manually_added: 'Ajout manuel',
    total: 'Total',
    confirm: 'Confirmer',
    confirmed: 'Confirmé',
    cannot_work: 'Ne peut pas',
    assignee: 'Attribué à',
    due_date: 'Échéance',
    priority: 'Priorité',
    new_task: 'Nouvelle tâche',
    name: 'Nom',
    first_name: 'Prénom',
    last_name: 'Nom de famille',
    full_name: 'Nom complet',
    description: 'Description',
    yesterday: 'Hier',
    today: "Aujourd'hui",
    today_short: 'Auj',
    tomorrow: 'Demain',
    next_week: 'Semaine prochaine',
    none: 'Aucun',
    dark_mode: 'Mode sombre',
    preference: 'Préférence',
    preference_plural: 'Préférences',
    notifications: 'Notifications',
    good_morning: 'Bonjour',
    good_afternoon: 'Bon après-midi',
    good_evening: 'Bonsoir',
    send: 'Envoyer',
    something_went_wrong: 'Un problème est survenu\u00a0! Veuillez réessayer plus tard.',
    network_error: 'Un problème est survenu\u00a0! Vérifiez votre connexion Internet et réessayez',
    on: 'Activé',
    off: 'Désactivé',
    system: 'Système',
    back: 'Retour',
    shift: 'Poste',
    shift_plural: 'Postes',
    shiftWithCount: '{{count}}\u00a0poste',
    shiftWithCount_plural: '{{count}}\u00a0postes',
    at: 'à',
    at_time: 'à',
    from: 'Début',
    to: 'Fin',
    until: "Jusqu'au",
    duration: 'Durée',
    time_off: 'Congé',
    start_time: 'Début',
    end_time: 'Fin',
    address: 'Adresse postale',
    add_new: 'Ajouter',
    employee: 'Employé',
    employee_plural: 'Employés',
    employeeWithCount: '{{count}}\u00a0employé',
    employeeWithCount_plural: '{{count}}\u00a0employés',
    weekly: 'Hebdomadaire',
    biweekly: 'Toutes les 2 semaines',
    monthly: 'Mensuel',
    default: 'Par défaut',
    member: 'Membre',
    member_plural: 'Membres',
    add: 'Ajouter',
    add_more: 'En ajouter',
    approved: 'Approuvé',
    personWithCount: '{{count}}\u00a0personne',
    personWithCount_plural: '{{count}}\u00a0personnes',
    approve: 'Approuver',
    approve_outdated: "{{names}} : quelque chose a changé entre-temps. Veuillez vérifier avant d'approuver",
    processed: 'Traité',
    finished: 'Terminé',
    finish: 'Terminer',
    comment: 'Commentaire',
    comment_plural: 'Commentaires',
    commentWithCount: '{{count}}\u00a0commentaire',
    commentWithCount_plural: '{{count}}\u00a0commentaires',
    date: 'Date',
    date_plural: 'Dates',
    note: 'Note',
    note_plural: 'Notes',
    note_placeholder: '+ Ajouter une note...',
    timesheet: 'Feuille de temps',
    timesheet_plural: 'Feuilles de temps',
    delete: 'Supprimer',
    leaves: 'Congés',
    leave_request: 'Demande de congé',
    leave_request_plural: 'Demandes de congé',
    starting: 'Imminent',
    starts: 'Début',
    ends: 'Fin',
    reason: 'Motif',
    unpaid: 'Sans solde',
    paid: 'Payé',
    rejected: 'Rejeté',
    reject: 'Rejeter',
    round: 'Arrondir',
    leave: 'Quitter',
    submit: 'Soumettre',
    resubmit: 'Renvoyer',
    claim: 'Réclamer',
    channel: 'Canal',
    publish: 'Publier',
    announcement: 'Annonce',
    phone: 'Numéro de téléphone',
    email: 'E-mail',
    position: 'Mission',
    position_plural: 'Missions',
    draft: 'Brouillon',
    opening: 'Libre',
    pending: 'En attente',
    awaiting_approval: "En attente d'approbation",
    awaiting_to_confirm: 'À confirmer',
    sent: 'Envoyé',
    not_set: 'À renseigner',
    others: 'Autres',
    other: 'Autre',
    details: 'Détails',
    apply: 'Appliquer',
    reset: 'Réinitialiser',
    clear: 'Effacer',
    repeat: 'Répétition',
    all: 'Tout',
    status: 'Statut',
    create: 'Créer',
    clockin: "Pointer l'arrivée",
    clockout: 'Pointer le départ',
    start_break: 'Partir en pause',
    end_break: 'Finir la pause',
    today_shift: 'POSTE DU JOUR',
    unscheduled_shift: 'POSTE NON PLANIFIÉ',
    unscheduled: 'Non planifié',
    filter: 'Filtrer',
    select: 'Choisir',
    created_at: 'Créé le',
    updated_at: 'Modifié le',
    inbox: 'Messagerie',
    team_shifts: 'Postes équipe',
    my_shifts: 'Mes postes',
    channel_purpose_na: 'Objet du canal\u00a0: non précisé',
    join_now: 'Rejoindre',
    invite: 'Inviter',
    photo: 'Photo',
    upload: 'Importer',
    term_description: 'En continuant, vous acceptez ',
    our_terms_and_policies: 'nos termes et conditions',
    on_leave: 'En congé',
    unavailable: 'Indisponible',
    preferred_working_time: 'Préférence de période de travail',
    all_day: 'Jour entier',
    on_shift: 'Poste actuel',
    on_break: 'Poste en pause',
    scheduled: 'Planifié',
    join_code: 'Code de participation',
    copy: 'Copier',
    copied: 'Copié',
    tap_to_copy: 'Toucher pour copier',
    calendar: 'Calendrier',
    message: 'Message',
    awards: 'Badges',
    disabled: 'Désactivé',
    skip: 'Passer',
    menu: 'Menu',
    all_employees: 'Tous les employés',
    open_shift_description:
      "Une fois publiés, les postes libres peuvent être réclamés par tous les membres de l'équipe.",
    new_position_placeholder: 'Chercher ou ajouter une mission',
    all_schedules: 'Tous les horaires',
    all_positions: 'Toutes les missions',
    all_statuses: 'Tous les statuts',
    oops: 'Oups\u00a0!',
    allow: 'Autoriser',
    and: 'et',
    time: 'Heure',
    sample_data: "Contenu d'exemple",
    manager: 'Responsable',
    accept: 'Accepter',
    refused: 'Refusé',
    select_all: 'Tout sélectionner',
    deselect_all: 'Tout désélectionner',
    shift_offer: 'Offre de poste',
    shift_swap: "Offre d'échange",
    no_data: 'Aucune donnée',
    maybe_later: 'Plus tard',
    archive: 'Archiver',
    archived: 'Archivé',
    unarchive: 'Désarchiver',
    active: 'Actif',
    missing_info: 'Sans e-mail',
    you: 'Vous',
    close: 'Fermer',
    read_all: 'Tout lire',
    mark_all_as_read: 'Tout lire ({{count}})',
    late: 'En retard',
    absent: 'Absent',
    feedback: 'Votre avis',
    thankyou: 'Merci',
    open_settings: 'Ouvrir les paramètres',
    refetch: 'Actualiser',
    attendance_tracking: 'Suivi des présences',
    warning: 'Attention',
    continue: 'Continuer',
    job_site: 'Lieu de travail',
    job_site_plural: 'Lieux de travail',
    reactions: 'Réactions',
    seen_by: 'Vu par',
    logged_from: 'Origine',
    manually: 'Manuellement',
    web_version: 'Version web',
    yes: 'Oui',
    no: 'Non',
    session_expired: 'Session expirée\u00a0!',
    session_expired_message: 'Veuillez vous reconnecter pour continuer',
    got_it: 'Compris',
    call_this_number: 'Appeler ce numéro',
    '24_hour_time': 'Format 24 heures',
    shift_countdown_timer: 'Compte à rebours du poste',
    open_in_maps: 'Ouvrir dans Maps',
    closer: 'Au plus proche',
    earlier: 'Plus tôt',
    later: 'Plus tard',
    shorter: 'Plus court',
    longer: 'Plus long',
    before: 'Avant',
    after: 'Après',
    no_changes: 'Aucun changement',
    retry: 'Réessayer',
    load_failed: 'Chargement impossible.',
    load_more_failed: 'Impossible de charger la suite.',
    load_failed_offline:
      'Impossible de charger les données. Vérifiez que le Wifi ou les données mobiles sont activés, puis réessayez',
    load_failed_no_access: "Vous n'avez pas accès à cet élément ou il a déjà été supprimé",
    load_photo_failed: 'Impossible de charger la photo.',
    not_supported: 'Non pris en charge',
    keep_editing: 'Continuer à modifier',
    discard_input: 'Votre saisie sera perdue.',
    google_calendar: 'Google Agenda',
    iphone_calendar: 'Calendrier iPhone',
    open_url_failed: "Impossible d'ouvrir {{url}}",
    kiosk_pin_code: 'Code PIN du kiosque',
    invalid: 'Non valide',
    public_holiday: 'Jour férié',
    closed_business: 'Fermeture',
    suggested: 'Suggestions',
    message_removed: 'Ce message a été supprimé',
    contacts_not_invited:
      "Invitation non envoyée, car l'adresse e-mail est invalide ou en double\u00a0: {{names}}",
    contacts: 'Contacts',
    no_contacts_found: 'Aucun contact trouvé',
    birthday: 'Date de naissance',
    confirmation: 'Confirmation',
    chats: 'Chats',
    message_board: 'Message board',
    message_board_plural: 'Message boards',
    acknowledged: 'Lu et confirmé',
    undo: 'Annuler',
    private: 'Privé',
    title: 'Titre',
    subscriber: 'Abonné',
    subscriber_plural: 'Abonnés',
    acknowledgement: 'Confirmation de lecture',
    acknowledgement_plural: 'Confirmations de lecture',
    see_more: 'Voir plus',
    complete: 'Terminer',
    completed: 'Terminé',
    task_details: 'Détails de la tâche',
    sub_tasks: 'Sous-tâches',
    step_indicator: 'Étape {{step}} sur {{total}}',

    form: {
      date_time_field: {
        date_picker_title: 'Ou choisissez une autre date',
      },
      schedule_select: {
        empty: {
          title: 'Aucun horaire',
          body: 'Vous ne figurez dans aucun horaire. Veuillez contacter votre responsable pour en savoir plus.',
        },
        of_employee: 'Voici les horaires où figure {{employeeName}}',
      },
      group_select: {
        user_groups: "Missions de l'employé",
        team_groups: "Missions de l'équipe",
        recommended_groups: 'Missions recommandées',
        add_position: 'Ajouter une mission',
      },
      job_site_select: {
        description:
          "Les lieux de travail sont les endroits où travaille votre équipe. Ils sont utiles lorsque vous planifiez des employés qui se déplacent d'un endroit à l'autre.",
      },
      select_field: {
        empty: 'Rien à afficher pour le moment.',
      },
      recurrence_input: {
        not_repeat: 'Jamais',
        repeat_end_on: 'Fin de la répétition',
        end_on: 'Fin',
        not_end: 'Sans fin',
        after_number_occurences: "Après un nombre d'occurrences",
        on_date: 'Jours',
        on_a_date: 'À une date précise',
        same_day_each_month: 'Le même jour chaque mois',
        every_day: 'Tous les jours',
        every_week: 'Toutes les semaines',
        every_2_weeks: 'Toutes les 2 semaines',
        every_month: 'Tous les mois',
        every_year: 'Tous les ans',
        after_occurences: 'Après {{count}}\u00a0occurrence',
        after_occurences_plural: 'Après {{count}}\u00a0occurrences',
        every_days: 'Tous les {{count}} jours',
        every_weeks: 'Toutes les {{count}} semaines',
        every_months: 'Tous les {{count}} mois',
        every_years: 'Tous les {{count}} ans',
        month_day: 'le {{day}}',
      },
      rich_text_input: {
        link_placeholder: 'Adresse web',
        insert_link: 'Insérer',
        not_read: "Le texte n'a pas pu être lu. Veuillez réessayer.",
      },
      validations: {
        string: {
          nonEmpty: {
            short: 'Obligatoire',
            long: 'Veuillez remplir le champ "{{fieldName}}"',
          },
          email: {
            short: 'Non valide',
            long: 'Veuillez vérifier le champ "{{fieldName}}"',
          },
          phone: {
            short: 'Non valide',
            long: 'Veuillez vérifier le champ "{{fieldName}}"',
          },
        },
        option: {
          nonNone: {
            short: 'Obligatoire',
            long: 'Veuillez faire un choix pour "{{fieldName}}"',
          },
        },
        array: {
          nonEmpty: {
            short: 'Obligatoire',
            long: 'Veuillez faire au moins un choix pour "{{fieldName}}"',
          },
        },
        int: {
          greater_than: {
            short: 'Doit être supérieur à {{number}}',
            long: 'Le champ "{{fieldName}}" doit être supérieur à {{number}}',
          },
          less_than: {
            short: 'Doit être inférieur à {{number}}',
            long: 'Le champ "{{fieldName}}" doit être inférieur à {{number}}',
          },
        },
      },
      employee_select: {
        of_schedule: "Voici les employés de l'horaire {{scheduleName}}",
      },
    },

    flash_message: {
      success: {
        description: {
          added: '{{model}} ajouté avec succès',
          created: '{{model}} créé avec succès',
          saved: '{{model}} enregistré avec succès',
          updated: '{{model}} mis à jour avec succès',
          deleted: '{{model}} supprimé',
          approved: '{{model}} approuvé',
          approved_plural: '{{model}} approuvé',
          rejected: '{{model}} rejeté',
          unlocked: '{{model}} déverrouillé avec succès',
          submitted: '{{model}} soumis avec succès',
          claimed: '{{model}} revendiqué avec succès',
          withdrawn: '{{model}} retiré',
          canceled: '{{model}} annulé',
          confirmed: '{{model}} confirmé',
          finished: '{{model}} fini',
          published: '{{model}} publié avec succès',
          published_plural: '{{model}} publié avec succès',
          copied: '{{model}} copié avec succès',
          copied_plural: '{{model}} copié avec succès',
          invited: 'Invitation envoyée',
          archived: '{{model}} archivé avec succès',
          unarchived: '{{model}} désarchivé avec succès',
          exported: '{{model}} exporté avec succès',
        },
        message: 'Succès',
      },
      error: {
        description: {
          unauthorized: "Vous n'avez pas les autorisations nécessaires pour effectuer cette action",
          invalid_code: "Votre code n'est pas valide",
          invalid_action: "Impossible d'effectuer cette action. Veuillez réessayer plus tard.",
          already_joined: 'Vous avez déjà rejoint cet espace de travail',
          record_not_found: "Vous n'avez pas accès à cet élément ou il a déjà été supprimé",
        },
        message: 'Erreur',
      },
    },

    datetime: {
      day: 'jour',
      hour: 'heure',
      minute: 'minute',
      second: 'seconde',
      day_unit: 'j',
      hour_unit: 'h',
      minute_unit: 'm',
      second_unit: 's',
      day_names: {
        short: {
          sun: 'd',
          mon: 'l',
          tue: 'ma.',
          wed: 'me',
          thu: 'j',
          fri: 'v',
          sat: 's',
        },
        full: {
          sun: 'dimanche',
          mon: 'lundi',
          tue: 'mardi',
          wed: 'mercredi',
          thu: 'jeudi',
          fri: 'vendredi',
          sat: 'samedi',
        },
      },
    },

    relative_time: {
      now: 'À présent',
      sec_ago: 'Il y a {{count}}\u00a0sec',
      sec_ago_plural: 'Il y a {{count}} secs',
      min_ago: 'Il y a {{count}}\u00a0min',
      min_ago_plural: 'Il y a {{count}} mins',
      hour_ago: 'Il y a {{count}}\u00a0heure',
      hour_ago_plural: 'Il y a {{count}}\u00a0heures',
      day_ago: 'Il y a {{count}}\u00a0jour',
      day_ago_plural: 'Il y a {{count}}\u00a0jours',
      month_ago: 'Il y a {{count}}\u00a0mois',
      month_ago_plural: 'Il y a {{count}}\u00a0mois',
      year_ago: 'Il y a {{count}}\u00a0an',
      year_ago_plural: 'il y a {{count}} ans',
    },

    relative_distance: {
      meter: '{{count}}m',
      meter_plural: '{{count}}m',
      kilometer: '{{count}}km',
      kilometer_plural: '{{count}}km',
    },

    permission: {
      location_required: 'Accès à la position requis',
      location_required_messgage:
        "Norvik doit accéder à votre position actuelle pour que vous puissiez pointer à l'arrivée et au départ",
    },

    accordion: {
      no_item: 'Aucun élément',
    },

    recurrence_edit_type: {
      title: {
        delete: 'Supprimer ce {{recordName}} récurrent\u00a0?',
        update: 'Modifier ce {{recordName}} récurrent\u00a0?',
      },
      this: 'Uniquement ce {{recordName}}',
      this_and_following: 'Les {{recordName}} à partir de celui-ci',
      all: 'Tous les {{recordName}}',
    },

    feature_disabled: {
      desc: 'Cette fonctionnalité est actuellement désactivée pour votre espace de travail. Veuillez contacter votre responsable pour en savoir plus.',
    },

    new_updates_modal: {
      title: {
        available: 'Mise à jour disponible',
        required: 'Mise à jour requise',
      },
      update_now: 'Mettre à jour',
      version: 'Nouvelle version\u00a0: {{version}}',
      current_version: '*Version actuelle\u00a0: {{version}}',
      required_note: "Veuillez mettre à jour l'application pour continuer",
    },

    request_notifications_permission_screen: {
      title: 'Ne manquez rien\u00a0!',
      subtitle:
        'Autorisez les notifications pour recevoir les nouveautés, les demandes et les messages de votre équipe',
      content: {
        manager: {
          shift: {
            title: 'Approbation en attente 🚀',
            body: '{{employeeName}} souhaite proposer son poste | {{time}} | {{extra}}',
          },
          timesheet: {
            title: 'Approbation en attente 🚀',
            body: '{{employeeName}} a soumis une feuille de temps | {{time}} | 7h30m',
          },
          leave_request: {
            title: 'Approbation en attente 🚀',
            body: '{{employeeName}} a soumis une demande de congé | {{time}} | 7h30m | Vacances',
          },
          shift_request: {
            title: 'Approbation en attente 🚀',
            body: '{{employeeName}} souhaite échanger son poste | {{time}}',
          },
        },
        employee: {
          title: 'Votre poste commence dans {{distance}} minutes ⏰',
        },
      },
      note: "Pas de spam\u00a0: nous n'envoyons que des notifications liées à votre travail.",
      allow_now: 'Autoriser les notifications',
      maybe_later: 'Plus tard',
    },

    no_internet_screen: {
      headline: 'Pas de connexion Internet',
    },

    schedule_tour: {
      assign_shifts: {
        title: 'Attribuez des postes en quelques secondes',
        description:
          'Touchez une case vide pour créer un poste.\nMaintenez le doigt sur un poste pour le consulter, le modifier ou le supprimer.',
      },
      view_shifts_by_week: {
        title: 'Consultez les postes par semaine',
        description: 'Balayez vers la gauche ou la droite pour voir les postes des autres semaines.',
      },
      view_shifts_by_persion_or_date: {
        title: 'Consultez les postes par personne ou par date',
        description:
          'Touchez un employé ou une date pour voir les postes.\nMaintenez le doigt sur un employé pour le placer en haut de la liste.',
      },
      share_shifts: {
        title: 'Partagez les horaires instantanément',
        description:
          'Une fois les postes attribués, touchez Publier pour informer les employés de leurs nouveaux horaires.',
      },
      view_staff: {
        title: 'Suivez les heures et les présences',
        description: 'Voyez qui a pris son poste, qui travaille et qui est en repos.',
      },
      try_web_app: {
        title: 'Profitez de toutes les fonctionnalités de Norvik sur ordinateur',
        description:
          'Rendez-vous sur {{- webAppUrl}} depuis votre ordinateur\u00a0: toutes les fonctionnalités, un grand écran et des raccourcis clavier pour planifier plus facilement.',
      },
    },

    cannot_work_modal: {
      title: 'Un empêchement\u00a0?',
      headline: "Trouvez quelqu'un pour vous remplacer",
      offer: 'Proposer le poste',
      offer_desc: "Proposez ce poste aux membres disponibles de l'équipe",
      trade: 'Échanger le poste',
      trade_desc: "Échangez directement avec un membre de l'équipe",
      notify_manager: 'Prévenir le responsable',
      notify_manager_desc: 'Laissez votre responsable organiser le remplacement',
      note: "Selon les règles de votre entreprise, vous pouvez rester responsable de ce poste jusqu'à ce qu'un autre membre de l'équipe le prenne et que votre responsable l'approuve.",
      notify_manager_options: {
        title: 'Comment souhaitez-vous prévenir votre responsable\u00a0?',
        subtitle: "Choisissez l'une des options suivantes",
        option1: 'Envoyer un message privé à votre responsable',
        option1_desc: "Convenez ensemble d'un remplacement",
        option2: 'Rejeter ce poste',
        option2_desc: 'Le poste sera marqué comme rejeté',
      },
    },

    shifts_schedule_screen: {
      open_shift: 'Libre',
      publish_shifts_modal_title: "Publier l'horaire",
      select_shifts_to_publish: 'Choisissez les postes à publier',
      publish_shifts_type: {
        headline: 'Comment souhaitez-vous informer votre équipe\u00a0?',
        notify_only: 'Informer seulement',
        notify_only_desc:
          "L'équipe est informée par e-mail et par notification mobile, les postes sont marqués comme confirmés",
        no_notification: 'Sans notification',
        no_notification_desc:
          "L'équipe ne reçoit pas de notification, les postes sont marqués comme confirmés",
        notify_and_require_confirmation: 'Informer et demander une confirmation',
        notify_and_require_confirmation_desc:
          'Chacun doit confirmer ses postes après avoir reçu la notification',
      },
      empty: {
        headline: 'Planifier devient plus simple',
        body: "Créez vos postes en quelques gestes.\nLes horaires arrivent directement sur les téléphones de l'équipe",
        add_new_shift: 'Ajouter des postes',
        add_new_shift_description: 'Saisir les postes à la main',
        upload_photos: 'Importer des photos',
        upload_photos_description: 'Des photos de vos horaires',
        copy_shifts: 'Copier les postes',
        copy_shifts_description: 'Depuis la semaine précédente',
        edit_schedule_description: 'Détails\u00a0: {{scheduleName}}',
      },
      filter_empty: {
        headline: 'Aucun poste ne correspond à votre filtre',
        body: 'Veuillez ajuster votre filtre et réessayer',
      },
      filter: {
        default: 'postes',
        with_position: '{{shifts}} pour la mission {{position}}',
        with_states: '{{shifts}} ({{states}})',
        with_schedule: " dans l'horaire {{scheduleName}}",
        with_time_range: ' du {{fromTime}} au {{toTime}}',
      },
      tour_title: 'Comprendre les horaires',
      export_schedule_title: "Exporter l'horaire",
      export_schedule_description: 'Tableur, image ou calendrier',
      add_employees_to_schedule: {
        title: "Ajouter des employés à l'horaire {{scheduleName}}",
        add_new: 'Ajouter de nouveaux employés',
        add_existing: 'Ajouter des employés existants',
      },
      swipe_left_end: {
        headline: {
          advanded_scheduling_available: 'Utilisez le filtre pour voir les postes passés',
        },
        body: {
          advanded_scheduling_available:
            "En balayant vers la gauche, vous ne voyez que les postes des 2 dernières semaines. Pour consulter des horaires plus anciens, touchez le bouton de filtre en haut à droite de l'écran.",
        },
      },
      swipe_right_end: {
        headline: {
          advanded_scheduling_available: 'Utilisez le filtre pour voir les postes à venir',
        },
        body: {
          advanded_scheduling_available:
            "En balayant vers la droite, vous ne voyez que les postes des 4 prochains mois. Pour consulter les horaires au-delà, touchez le bouton de filtre en haut à droite de l'écran.",
        },
      },
      publish_shift_desc: 'Publier {{count}}\u00a0poste en brouillon',
      publish_shift_desc_plural: 'Publier {{count}}\u00a0postes en brouillon',
      copy_from_week: 'Semaine à copier',
      copy_select_week: 'Veuillez sélectionner la semaine à partir de laquelle vous souhaitez copier',
      copy_confirmation: 'Copier les postes de la semaine {{fromWeek}} vers la semaine {{toWeek}}\u00a0?',
      copy_warning:
        '\n⚠️ Si vous avez déjà ajouté des postes à cette semaine, la copie risque de créer des doublons.',
      tour_text: 'Comment planifier sur Norvik',
      missing_info_modal: {
        desc: "Il manque une adresse e-mail pour {{employeeName}}. Souhaitez-vous lui envoyer un code de participation maintenant\u00a0?\nCela lui permettra de se connecter à l'application Norvik pour consulter et confirmer ses horaires.",
        desc_plural:
          "Il manque une adresse e-mail pour {{employeeName}}. Souhaitez-vous leur envoyer un code de participation maintenant\u00a0?\nCela leur permettra de se connecter à l'application Norvik pour consulter et confirmer leurs horaires.",
      },
    },

    shifts_date_details_screen: {
      open_shift: 'Poste libre',
      unassigned: 'Non attribué',
      employees: 'Employés',
      total_hours: "Total d'heures",
      empty: {
        headline: 'Rien pour le moment',
        body: 'Tous les postes, congés et indisponibilités du {{date}} apparaîtront ici',
        body_with_schedule:
          "Tous les postes, congés et indisponibilités de l'horaire {{scheduleName}} le {{date}} apparaîtront ici",
        body_with_on_shift: 'Tous les postes en cours le {{date}} apparaîtront ici',
        body_with_on_break: 'Tous les postes en pause le {{date}} apparaîtront ici',
        body_with_late: 'Tous les postes en retard le {{date}} apparaîtront ici',
        body_with_leave: 'Toutes les demandes de congé approuvées pour le {{date}} apparaîtront ici',
      },
    },

    shifts_week_details_screen: {
      empty: {
        headline: 'Rien pour le moment',
        body: {
          all: 'Tous les postes de cette semaine apparaîtront ici',
          open: 'Tous les postes libres de cette semaine apparaîtront ici',
          awaiting_to_confirm: 'Tous les postes à confirmer de cette semaine apparaîtront ici',
        },
      },
    },

    my_schedule_screen: {
      filter_empty: {
        headline: 'Aucun poste ne correspond à votre filtre',
        body: 'Veuillez ajuster votre filtre et réessayer',
      },
      my_shifts: {
        empty: {
          headline: 'Aucun poste pour le moment',
          body: 'Nous vous préviendrons dès que votre horaire changera',
        },
        filter_message: {
          default: 'Postes ({{states}})',
          with_from: ' à partir du {{fromTime}}',
          with_to: " jusqu'au {{toTime}}",
        },
      },
    },

    employee_shifts_screen: {
      empty: {
        headline: 'Rien pour le moment',
        body: "Tous les postes, congés et indisponibilités pour {{employeeName}} dans l'horaire {{scheduleName}} apparaîtront ici",
      },
      filter_message: 'Postes ({{states}})',
    },

    open_shifts_screen: {
      title: 'Postes libres',
      request_to_claim_shift_success: "Demande d'attribution envoyée",
      empty: {
        headline: 'Rien pour le moment',
        body: 'Tous les postes libres de cette semaine apparaîtront ici',
      },
      claim_confirmation: 'Réclamer ce poste\u00a0?',
    },

    new_shift_screen: {
      new_shift: 'Nouveau poste',
      availability_note: {
        all_day: 'toute la journée',
        already_has_shifts_note: 'a déjà un poste',
        from_to: 'de {{fromTime}} à {{toTime}}',
        on_leave_note: 'est en congé {{leaveTime}}',
        unavailable_note: 'est indisponible {{unavailableTime}}',
        preferred_note: 'préfère travailler {{preferredTime}}',
        full_note: ' le jour choisi.',
      },
      require_claim_approval: 'Attribution à approuver',
      unpaid_break_desc: "L'employé devra pointer ses pauses non payées",
      auto_deduct_unpaid_break_desc:
        'Les pauses non payées seront automatiquement déduites des feuilles de temps',
      num_of_copies: 'Nombre de copies',
      num_of_copies_error: 'Vous pouvez créer 10 copies au maximum',
      recurring_note: "*La répétition n'est pas possible lors de la création de postes libres avec copies",
      end_time_error: 'Le poste doit se terminer après son début',
      until_close: 'Fermeture',
      remove_assignee: 'Retirer la personne',
      add_more_assignee: 'Ajouter des personnes',
      no_position: 'Aucune mission',
      business_decline_desc:
        "BD = baisse d'activité (Business Decline). L'employé sait ainsi que son poste dure jusqu'à ce que l'activité ralentisse.",
      add_group_to_assignee: 'Ajouter "{{groupName}}" aux missions de {{assigneeName}}',
    },

    edit_shift_screen: {
      title: 'Modifier le poste',
      recurrence_edit_note: 'Les postes de la série déjà pointés ne seront pas modifiés.',
    },

    delete_shift: {
      delete_multiple_message: 'Supprimer définitivement {{count}}\u00a0poste\u00a0?',
      delete_multiple_message_plural: 'Supprimer définitivement {{count}}\u00a0postes\u00a0?',
    },

    shift_details_screen: {
      total_on_shift: 'Temps total en poste',
      publish_shift: 'Publier le poste',
      reassign_shift: 'Réattribuer le poste',
      edit_menu_item: 'Modifier le poste',
      delete_menu_item: 'Supprimer le poste',
      recurrence_delete_note: 'Les postes de la série déjà pointés ne seront pas supprimés.',
      manager_notes: 'Notes des responsables',
      status_description: {
        draft: 'Brouillon',
        opening: "Libre. En attente d'un employé",
        assigned: 'En attente de confirmation par {{employeeName}}',
        confirmed: 'Confirmé par {{employeeName}}',
        rejected: 'Rejeté par {{employeeName}}',
        on_shift: '{{employeeName}} est en poste',
        on_break: '{{employeeName}} est en pause',
        late: '{{employeeName}} a {{distance}} de retard',
        absent: "{{employeeName}} n'a pas pris son poste",
        finished: 'Terminé par {{employeeName}}',
      },
      shift_offer_state: {
        pending: "En attente d'acceptation de l'offre de poste par l'équipe",
        accepted: "En attente d'approbation de l'offre de poste par un responsable",
        refused: "L'offre de poste a été refusée par l'équipe",
        rejected: "L'offre de poste a été rejetée",
        approved: 'Proposé par {{requesterName}}',
      },
      shift_swap_state: {
        pending: "En attente d'acceptation de l'échange de poste par l'équipe",
        accepted: "En attente d'approbation de l'échange de poste par un responsable",
        refused: "L'échange de poste a été refusé par l'équipe",
        rejected: "L'échange de poste a été rejeté",
        approved: 'Échangé avec {{requesterName}}',
      },
      require_claim_approval_note: "L'attribution doit être approuvée par un responsable",
      punch_details: 'Détails du pointage',
      from_kiosk: "Depuis l'application kiosque",
      claim_details: {
        headline: "Demandes d'attribution",
        approve_shift_claim_request_success: "Demande d'attribution approuvée",
        reject_shift_claim_request_success: "Demande d'attribution rejetée",
        cancel_shift_claim_request_success: "Demande d'attribution annulée",
        approve_shift_claim_request_confirmation: "Approuver cette demande d'attribution\u00a0?",
        reject_shift_claim_request_confirmation: "Rejeter cette demande d'attribution\u00a0?",
        cancel_shift_claim_request_confirmation: "Annuler cette demande d'attribution\u00a0?",
      },
      no_timesheet_submitted: {
        headline: 'Feuille de temps non soumise',
        description:
          'La durée totale du poste est inférieure à la durée minimale requise pour une feuille de temps (15 minutes).',
      },
      delete_confirmation: 'Supprimer définitivement ce poste\u00a0?',
      reject_confirmation: 'Rejeter ce poste\u00a0?',
      sync_success: 'Les pointages ont été synchronisés avec le serveur Norvik',
      norvik_notices: 'Notes de Norvik',
      unpaid_break_note: "N'oubliez pas de pointer votre pause non payée\u00a0: {{duration}}.",
      auto_deduct_unpaid_break_note:
        '{{duration}} de pause non payée\u00a0: cette durée sera automatiquement déduite des feuilles de temps.',
      no_auto_deduct_unpaid_break_note:
        '{{duration}} de pause non payée\u00a0: cette durée ne sera pas déduite automatiquement, car vous avez déjà pointé pour cette pause.',
      attendance_warning: {
        retrying: 'Nouvelle tentative...',
        sync_failed: "Ce pointage n'a pas pu être synchronisé avec le serveur Norvik",
        sync_failed_plural: "Certains pointages n'ont pas pu être synchronisés avec le serveur Norvik",
        offsite: '{{employeeName}} était à {{distance}} du lieu de travail',
        clocked_in_early: "{{employeeName}} a pointé à l'arrivée avec {{distance}} d'avance",
        clocked_in_late: "{{employeeName}} a pointé à l'arrivée avec {{distance}} de retard",
        clocked_out_early: "{{employeeName}} a pointé au départ avec {{distance}} d'avance",
        photo_being_uploaded: "La photo a été prise et est en cours d'envoi",
      },
    },

    client_details_screen: {
      title: 'Notes du client',
      notes: {
        button: 'Ajouter une note',
        placeholder: '+ Ajouter une note ...',
        empty: {
          headline: 'Aucune note disponible',
          body: "Ce client n'a pas encore de note.\nTouchez le bouton ci-dessous pour en ajouter une.",
        },
      },
    },

    upload_schedule_photos: {
      title: "Import d'horaires",
      description: 'Notre système analysera les photos importées pour créer vos postes automatiquement.',
      select_photos: 'Choisir des photos',
      add_more_photos: 'Ajouter des photos',
      effective_time_range: 'Période de validité',
      effective_time_range_desc: 'La période pendant laquelle les horaires ci-dessus sont valables.',
      upload_error: "Échec de l'importation des photos d'horaires. Veuillez réessayer",
      uploaded_count: 'importées\u00a0: {{done}} sur {{total}}',
      partial_upload_error: "Certaines photos n'ont pas pu être importées. Veuillez réessayer",
    },

    schedule_photos_viewer: {
      delete_menu_item: 'Supprimer la photo',
      delete_confirmation: "Supprimer définitivement cette photo d'horaire\u00a0?",
    },

    shift_schedule_export_screen: {
      title: "Exporter l'horaire",
      export: 'Exporter',
      export_to_csv: {
        title: 'Exporter vers un tableur',
        body: 'Pratique pour les calculs, par exemple le total des heures planifiées',
      },
      export_to_image: {
        title: 'Exporter en image',
        body: "À partager avec vos employés ou à imprimer pour l'afficher",
        under_maintenance: `L'exportation des horaires en image est actuellement en maintenance. Veuillez imprimer vos horaires depuis notre application web sur ${WebDashboard.host}.\n\nNous vous prions de nous excuser pour la gêne occasionnée\u00a0!`,
      },
      sync_with_gg_calendar: {
        title: 'Synchroniser avec un calendrier',
        description: {
          my_shifts:
            "Utilisez cette URL pour synchroniser vos postes avec Google Agenda ou le calendrier de l'iPhone",
          schedules:
            "Utilisez cette URL pour synchroniser tout votre horaire avec Google Agenda ou le calendrier de l'iPhone",
        },
        body: 'Organisez vos horaires et partagez-les facilement',
        how_to_use: {
          subhead: 'Comment utiliser cette URL\u00a0?',
          step1: 'Copiez cette URL',
          google: {
            step2: "Ouvrez l'application web Google Agenda",
            step3: 'À gauche, repérez "Autres agendas" et cliquez sur le bouton "+"',
            step4: 'Sélectionnez "À partir de l\'URL"',
            step5: "Collez l'URL que vous venez de copier",
            step6: 'Cliquez sur "Ajouter un agenda"',
            step7:
              'Ouvrez https://calendar.google.com/calendar/syncselect et vérifiez que "Norvik Calendar" est coché',
          },
          ios: {
            step2: 'Revenez à votre iPhone et ouvrez Réglages > Calendrier > Comptes > Ajouter un compte',
            step3: 'Touchez "Autre" (le dernier élément, plus petit)',
            step4: 'Touchez "Ajouter un calendrier avec abonnement" (le dernier élément)',
            step5: "Collez l'URL que vous venez de copier",
          },
        },
      },
      message:
        "Prenez un café pendant que nous préparons l'horaire. Vous devriez le recevoir par e-mail d'ici une minute ou deux.",
    },

    walkthrough: {
      create_group_color_button: {
        title: 'Couleur de la mission',
        description:
          'Si aucune mission ne correspond, vous pouvez en ajouter une. Touchez ce bouton pour lui choisir une couleur.',
      },
      scheduler: {
        welcome: {
          title: 'Norvik Scheduler 🗓️',
          description:
            'Nous vous aidons à créer et à partager le premier horaire de votre équipe dans Norvik - et à gagner un temps précieux.',
          button: 'Super\u00a0! Montrez-moi comment faire',
        },
        blank_cell: {
          title: 'Ajouter un poste',
          description:
            'Touchez une case vide pour attribuer un poste à un employé ou créer un poste libre à la date choisie',
        },
        employee_cell: {
          title: "Voir l'horaire d'un employé",
          description: 'Touchez un employé pour voir son horaire',
        },
        date_cell: {
          title: "Voir l'horaire d'un jour",
          description: "Touchez une date pour voir l'horaire de ce jour",
        },
        add_employee_cell: {
          title: 'Ajouter des employés',
          description: 'Touchez ce bouton pour ajouter des employés, nouveaux ou existants, à cet horaire',
        },
        switch_schedule: {
          title: "Changer d'horaire",
          description: 'Touchez ce bouton pour choisir un autre horaire',
        },
      },
      scheduler_availability: {
        welcome: {
          title: 'Disponibilités des employés',
          body: 'Nous affichons ici toutes les demandes de congé approuvées, les indisponibilités et les horaires de travail préférés de vos employés, simplifiant ainsi le processus de création des horaires pour votre équipe.',
          button: 'OK, montrez-moi',
        },
        leave: {
          title: 'En Congé',
          desc: '{{employeeName}} est en congé ce jour-là',
        },
        preferred: {
          title: 'Préfère Travailler',
          desc: '{{employeeName}} préfère travailler ce jour-là',
        },
        unavailable: {
          title: 'Indisponible',
          desc: '{{employeeName}} a indiqué être indisponible ce jour-là',
        },
      },
      blank_scheduler: {
        add_new_shift: {
          title: 'Ajouter des postes',
          description:
            "Ajoutez des postes à la main en choisissant la date, l'heure, l'employé, la mission et le lieu de travail dans un calendrier.",
        },
        copy_shifts: {
          title: 'Copier les postes',
          description:
            'Copiez les postes de la semaine précédente vers cette semaine pour créer votre horaire plus vite.',
        },
      },
      checklists: {
        instruction: {
          title: 'Listes de tâches ✅',
          body: 'Nous venons de lancer les listes de tâches\u00a0: attribuez des tâches à vos employés et suivez-les au quotidien.',
          button: 'OK, montrez-moi',
        },
        task_lists: {
          title: 'Listes de tâches du jour',
          description:
            "Les listes de tâches attribuées à vos employés lors de la création des postes s'affichent ici.",
        },
      },
      message_board: {
        instruction: {
          title: 'Message Boards 📨',
          body: "Nous avons récemment lancé les tableaux d'affichage, conçus pour les annonces et les grandes discussions.\n\nVous pouvez choisir les destinataires et leur demander ou non de confirmer la lecture des messages.",
          button: 'OK, montrez-moi',
        },
      },
    },

    offer_shift_screen: {
      title: 'Proposer un poste',
      headline: 'Vous souhaitez proposer ce poste',
      select_person: 'Choisissez à qui proposer ce poste',
      note: "Vous restez responsable de votre poste jusqu'à l'approbation du responsable",
      no_available_members: "Aucun membre de l'équipe n'est disponible pour ce poste",
      send: 'Envoyer {{count}}\u00a0offre',
      send_plural: 'Envoyer {{count}}\u00a0offres',
      confirmation: "Confirmer l'offre de poste",
      success_message: '{{count}}\u00a0offre envoyée',
      success_message_plural: '{{count}}\u00a0offres envoyées',
    },

    swap_shift_screen: {
      title: 'Échanger un poste',
      headline: 'Vous souhaitez échanger ce poste',
      select_target_shift: 'Choisissez les postes contre lesquels échanger le vôtre',
      note: "Vous restez responsable de votre poste jusqu'à l'approbation du responsable",
      no_available_shifts: "Aucun poste n'est disponible pour un échange",
      send: "Envoyer {{count}}\u00a0offre d'échange",
      send_plural: "Envoyer {{count}}\u00a0offres d'échange",
      success_message: "{{count}}\u00a0offre d'échange envoyée",
      success_message_plural: "{{count}}\u00a0offres d'échange envoyées",
      confirmation: "Confirmer l'échange",
    },

    shift_requests_screen: {
      title: 'Offres et échanges',
      empty: {
        headline: "Aucune demande n'attend votre approbation",
        body: 'Les offres et les échanges de poste en attente apparaîtront ici',
      },
    },

    my_shift_requests_screen: {
      title: 'Mes offres et échanges',
      empty: {
        headline: "Vous n'avez aucune offre ni aucun échange",
        body: 'Vos offres et vos échanges de poste apparaîtront ici',
      },
    },

    shift_offer_details_screen: {
      title: 'Offre de poste',
      headline: '{{employeeName}} souhaite proposer ce poste',
      receivers_desc: 'Aux employés suivants',
      not_accepted_yet: 'Pas encore acceptée',
      approve_shift_offer_request_success: 'Offre de poste approuvée',
      accept_shift_offer_request_success: 'Offre de poste acceptée',
      delete_menu_item: "Supprimer l'offre de poste",
      cancel_menu_item: "Annuler l'offre de poste",
      approve_shift_offer_request_confirmation: 'Approuver cette offre de poste\u00a0?',
      accept_shift_offer_request_confirmation: 'Accepter cette offre de poste\u00a0?',
      delete_confirmation: 'Supprimer cette offre de poste\u00a0?',
      cancel_confirmation: 'Annuler cette offre de poste\u00a0?',
    },

    shift_swap_details_screen: {
      title: 'Échange de poste',
      headline: '{{employeeName}} souhaite échanger ce poste',
      receivers_desc: 'Contre les postes suivants',
      approve_shift_swap_request_success: "Offre d'échange approuvée",
      accept_shift_swap_request_success: "Offre d'échange acceptée",
      delete_menu_item: "Supprimer l'offre d'échange",
      cancel_menu_item: "Annuler l'offre d'échange",
      approve_shift_swap_request_confirmation: "Approuver cette offre d'échange\u00a0?",
      accept_shift_swap_request_confirmation: "Accepter cette offre d'échange\u00a0?",
      status_description: {
        pending: "En attente d'acceptation de l'échange par {{accepterName}}",
        accepted: '{{accepterName}} a accepté cet échange',
        refused: '{{refuserName}} a refusé cet échange',
        approved: '{{approverName}} a approuvé cet échange',
        rejected: '{{rejecterName}} a rejeté cet échange',
      },
      delete_confirmation: "Supprimer cette offre d'échange\u00a0?",
      cancel_confirmation: "Annuler cette offre d'échange\u00a0?",
    },

    timeclock: {
      camera: 'Photo',
      location: 'Position',
      wifi: 'Wifi',
      comment_placeholder: '+ Saisissez votre note ici...',
      clocked_in_elsewhere: "Veuillez pointer le départ de votre poste actuel avant d'en commencer un autre",
      next_shift_is_open: "Ce poste est terminé. Veuillez pointer l'arrivée au suivant",
      slide_to_clock_in: "Glisser pour pointer l'arrivée",
      slide_to_clock_out: 'Glisser pour pointer le départ',
      slide_to_finish: 'Glisser pour terminer',
      clocking_in: "POINTAGE D'ARRIVÉE...",
      clocking_out: 'POINTAGE DE DÉPART...',
      finishing: 'FIN DU POSTE...',
      unscheduled_shift: 'Poste non planifié',
      kept_on_phone:
        "Le serveur n'a pas encore répondu. Votre pointage est enregistré sur ce téléphone et sera envoyé automatiquement.",
      punch_refused: "Votre pointage n'a pas été accepté\u00a0: {{punch}}.",
      photo_refused: "La photo n'a pas été acceptée. Votre pointage est envoyé sans elle\u00a0: {{punch}}.",
      sent_without_photo: "La photo n'a pas pu être prise. Votre pointage est envoyé sans elle.",
      via_camera: {
        loading_camera: "Ouverture de l'appareil photo",
        enable_camera_access: "Autoriser l'appareil photo",
        camera_not_available: "Impossible d'ouvrir l'appareil photo\nVeuillez réessayer",
      },
      via_location: {
        getting_current_location: 'Recherche de votre position',
        enable_location_access: "Autoriser l'accès à la position",
        location_not_available: "Impossible d'obtenir votre position\nVeuillez réessayer",
        in_radius_check_in: 'Vous devez être dans un rayon de {{radius}}m pour pointer à cet endroit',
        offsite_warning: 'Vous êtes à {{distance}} de votre lieu de travail',
        offsite_block:
          'Vous êtes à plus de {{radius}} de votre lieu de travail ({{distance}})\u00a0: vous ne pouvez pas pointer.',
      },
      via_wifi: {
        instruction:
          "Autorisez l'accès à la position, activez le Wifi et connectez-vous au réseau suivant pour continuer",
        getting_current_wifi: 'Recherche du réseau actuel',
        connect_to_wifi: 'Activez le Wifi et connectez-vous au réseau suivant pour continuer\u00a0:',
        current_wifi: 'Votre réseau Wifi actuel',
        current_wifi_not_match: 'Votre réseau Wifi actuel ne correspond pas',
        wifi_not_available: "Impossible d'identifier le réseau actuel\nVeuillez réessayer",
      },
    },

    finish_shift_screen: {
      title: 'Résumé du poste',
      warning: {
        too_short:
          "La durée totale du poste est inférieure à la durée minimale requise pour une feuille de temps (15 minutes). Si vous touchez Terminer, le poste prendra fin, mais il est possible qu'aucune feuille de temps ne soit soumise.",
        unfinished_tasks:
          'Il vous reste des tâches à faire. Souhaitez-vous quand même terminer ce poste\u00a0?',
      },
      error_message: 'Veuillez pointer à nouveau au départ avant de terminer ce poste',
    },

    new_time_card_screen: {
      have_assigned_shift_warning:
        "Vous avez déjà un poste attribué. Veuillez le terminer avant d'en commencer un autre.",
    },

    today_shift_item: {
      break_ends: 'Fin de la pause',
      break_ends_body: 'Votre pause se termine dans 1 minute',
      no_shift: "Reposez-vous\u00a0! Aucun poste prévu aujourd'hui.",
      clocked_in_at: 'Arrivée pointée à {{time}}\u00a0!{{- timezone}}',
      clocked_out_at: 'Départ pointé à {{time}}\u00a0!{{- timezone}}',
      next_on: 'Votre prochain poste\u00a0: {{date}}',
      late: 'Vous avez {{distance}} de retard\u00a0!',
    },

    timesheet_form_screen: {
      edit_timesheet: 'Modifier la feuille',
      new_timesheet: 'Nouvelle feuille',
      in: 'Arrivée',
      out: 'Départ',
    },

    timesheets_screen: {
      title: 'Feuilles de temps',
      round_success_message: 'Feuille de temps arrondie',
      approve_all: 'Approuver toutes les feuilles',
      approve_all_confirmation: 'Approuver {{count}}\u00a0feuille de temps en attente ci-dessus\u00a0?',
      approve_all_confirmation_plural:
        'Approuver les {{count}}\u00a0feuilles de temps en attente ci-dessus\u00a0?',
      new_timesheet: 'Nouvelle feuille de temps',
      new_timesheet_desc: 'Saisir des heures à la main',
      export: 'Exporter les feuilles',
      export_desc: 'Exporter vers un tableur',
      empty: {
        headline: 'Aucune feuille de temps à afficher',
        body: "Les feuilles de temps en attente apparaîtront ici dès que l'équipe aura terminé ses postes",
        button: 'Ajouter une feuille de temps',
        button_description: '',
      },
      item: {
        from_leave: 'Via un congé',
        from_shift_work: 'Via un poste',
        manual: 'Saisie manuelle',
      },
      approve_confirmation: 'Approuver cette feuille de temps\u00a0?',
      reject_confirmation: 'Rejeter cette feuille de temps\u00a0?',
      round_confirmation: 'Arrondir cette feuille de temps\u00a0?',
      filter_message: {
        default: 'Feuilles de temps ({{states}})',
        with_sources: ' saisies {{sources}}',
        with_from: ' à partir du {{fromTime}}',
        with_to: " jusqu'au {{toTime}}",
        with_employee_name: ' pour {{employeeName}}',
        with_schedule_names: ' dans {{scheduleNames}}',
      },
    },

    new_timesheet_screen: {
      total_hours_conclusion: 'Vous soumettez',
      add_unpaid_break: 'Ajouter une pause non payée',
      break_duration_error: 'La durée de la pause doit être supérieure à 0',
      multi_days_note: '{{fromDate}},\u00a0{{fromTime}} - {{toDate}},\u00a0{{toTime}}',
      save_as_draft_message: 'Souhaitez-vous enregistrer cette feuille de temps comme brouillon\u00a0?',
    },

    resubmit_timesheet_screen: {
      title: 'Renvoyer la feuille',
    },

    my_timesheets_screen: {
      filter_empty: {
        headline: 'Aucune feuille de temps ne correspond à votre filtre',
        body: 'Veuillez ajuster votre filtre et réessayer',
      },
      empty: {
        headline: 'Heures travaillées',
        body: 'Vos heures travaillées apparaîtront ici, en attente de confirmation par votre responsable',
        button: 'Soumettre une feuille',
        button_description: 'Touchez ci-dessous pour en soumettre une à la main',
      },
      filter_message: {
        default: 'Feuilles de temps ({{states}})',
        with_from: 'Feuilles de temps ({{states}}) à partir du {{fromTime}}',
        with_from_to: 'Feuilles de temps ({{states}})\u00a0: {{fromTime}} – {{toTime}}',
      },
    },

    timesheet_details_screen: {
      title: 'Feuille de temps',
      timesheet_from_shift: 'Cette feuille de temps provient de ce poste',
      timesheet_from_unscheduled_shift: 'Cette feuille de temps provient de ce poste (NON PLANIFIÉ)',
      timesheet_from_leave: 'Cette feuille de temps provient de ce congé',
      edit_menu_item: 'Modifier la feuille de temps',
      delete_menu_item: 'Supprimer la feuille de temps',
      reject_menu_item: 'Rejeter la feuille de temps',
      round_menu_item: 'Arrondir la feuille de temps',
      withdraw_menu_item: 'Retirer la feuille de temps',
      delete_confirmation: 'Supprimer définitivement cette feuille de temps\u00a0?',
    },

    timesheets_export_screen: {
      title: 'Exporter',
      export: 'Exporter',
      no_schedule_selected_note:
        'Toutes les feuilles de temps approuvées des employés actifs, tous horaires confondus, seront exportées.',
      message:
        "Prenez un café pendant que nous préparons la feuille de temps. Vous devriez la recevoir par e-mail d'ici une minute ou deux.",
      schedule_selected_note:
        "Toutes les feuilles de temps approuvées des employés actifs de l'horaire {{scheduleName}} seront exportées.",
    },

    leaves_screen: {
      title: 'Congés',
      approve_all: 'Approuver tous les congés',
      approve_all_confirmation: 'Approuver {{count}}\u00a0demande de congé en attente ci-dessus\u00a0?',
      approve_all_confirmation_plural:
        'Approuver les {{count}}\u00a0demandes de congé en attente ci-dessus\u00a0?',
      leave_category: 'Type de congé',
      notify_manager: 'Prévenir le responsable',
      paid: 'Congé payé',
      unpaid: 'Congé sans solde',
      empty: {
        headline: "Aucune demande n'attend votre approbation",
        information: 'Touchez ci-dessous pour en créer une pour votre équipe',
        button: 'Créer une demande de congé',
      },
      approve_confirmation: 'Approuver cette demande de congé\u00a0?',
      reject_confirmation: 'Rejeter cette demande de congé\u00a0?',
      cancel_confirmation: 'Annuler cette demande de congé\u00a0?',
      cancel_warning: 'Toutes les feuilles de temps issues de cette demande de congé seront supprimées',
      filter_message: {
        default: 'Demandes de congé ({{states}})',
        with_from: ' à partir du {{fromTime}}',
        with_to: " jusqu'au {{toTime}}",
        with_employee_name: ' pour {{employeeName}}',
        with_schedule_names: ' dans {{scheduleNames}}',
      },
    },

    myleaves_screen: {
      empty: {
        headline: "Vous n'avez aucune demande de congé",
        body: 'Touchez ci-dessous pour demander un congé',
        button: 'Nouvelle demande',
      },
      filter_empty: {
        headline: 'Aucune demande de congé ne correspond à votre filtre',
        body: 'Veuillez ajuster votre filtre et réessayer',
      },
      filter_message: {
        default: 'Demandes de congé ({{states}})',
        with_from: 'Demandes de congé ({{states}}) à partir du {{fromTime}}',
        with_from_to: 'Demandes de congé ({{states}})\u00a0: {{fromTime}} – {{toTime}}',
      },
    },

    new_leave_screen: {
      title: 'Nouveau congé',
      leave_hours: 'Heures de congé',
      day_leave_hours: 'Heures de congé par jour',
      paid_leave_hours: 'Heures payées par jour',
      leave_hours_conclusion: 'Vous demandez',
      leave_hours_note: 'Pour les jours non travaillés, veuillez saisir zéro heure',
      save_as_draft_message: 'Enregistrer cette demande de congé comme brouillon\u00a0?',
    },

    edit_leave_screen: {
      title: 'Modifier le congé',
      warning:
        'Si vous modifiez les dates ou le type de congé de cette demande, les feuilles de temps correspondantes peuvent être modifiées aussi.',
    },

    resubmit_leave_screen: {
      title: 'Refaire la demande',
    },

    leave_details_screen: {
      title: 'Demande de congé',
      edit_menu_item: 'Modifier la demande de congé',
      delete_menu_item: 'Supprimer la demande de congé',
      cancel_menu_item: 'Annuler la demande de congé',
      withdraw_menu_item: 'Retirer la demande de congé',
      reject_menu_item: 'Rejeter la demande de congé',
      delete_confirmation: 'Supprimer définitivement cette demande de congé\u00a0?',
    },

    my_availability_screen: {
      title: 'Mes disponibilités',
      empty: 'Aucun créneau défini',
      employee_title: 'Disponibilités\u00a0: {{employeeName}}',
      delete_confirmation: 'Supprimer définitivement ce créneau\u00a0?',
      preference: 'Créneau',
      preference_plural: 'Créneaux',
      availability_disabled_note:
        'Les disponibilités sont désactivées dans votre espace de travail. Seuls les propriétaires et les responsables peuvent en ajouter',
    },

    add_availability_screen: {
      title: 'Ajouter un créneau',
      preferred_working_time: 'Préfère travailler',
      recurring_note: "*La répétition n'est possible que pour un créneau d'un seul jour.",
      note: "En cas d'indisponibilité pour vacances, maladie, etc., veuillez plutôt soumettre une demande de congé",
      unavailable: 'Indisponible',
    },

    edit_availability_screen: {
      title: 'Modifier le créneau',
    },

    availability_details_screen: {
      edit_menu_item: 'Modifier le créneau',
      delete_menu_item: 'Supprimer le créneau',
    },

    messages_screen: {
      new_message: 'Envoyer un message...',
      leave_channel: 'Quitter ce canal',
      manage_channel: 'Voir les détails du canal',
      manage_channel_description: '',
      everyone_channel_empty_title: 'Canal public ouvert à tous les employés',
      announcements_channel_empty_title: 'Annonces de la direction',
      everyone_channel_empty_subtitle: "Chaque membre de l'équipe est averti des derniers messages",
      empty_read_receipts: "Tous les membres de l'équipe qui ont lu ce message apparaîtront ici",
      delete_message: 'Supprimer le message',
      delete_message_note:
        "Remarque\u00a0: le propriétaire de l'espace de travail peut encore voir ce message après sa suppression.",
      edit_history: 'Historique des modifications',
      archive_channel: 'Archiver ce canal',
      unarchive_channel: 'Désarchiver ce canal',
      leave_confirmation: 'Quitter ce canal\u00a0?',
      view_employee_schedules: "Voir l'horaire\u00a0: {{employeeName}}",
      delete_confirmation: 'Supprimer définitivement ce message\u00a0?',
      attachment_too_large: 'La pièce jointe dépasse la limite de 50 Mo',
      attachment_too_small: 'Le fichier est trop petit',
      archive_confirmation: 'Archiver ce canal\u00a0?',
      unarchive_confirmation: 'Désarchiver ce canal\u00a0?',
    },

    direct_messages_screen: {
      start_chat: 'Démarrer un chat privé',
      empty_state_head: 'Aucune conversation trouvée',
      empty_state_desc: '',
    },

    inbox_screen: {
      sent_attachment: 'A envoyé une pièce jointe',
      message_boards: {
        instruction:
          "Utilisez les tableaux d'affichage pour les annonces et les grandes discussions, et les chats pour échanger en groupe, en tête-à-tête ou avec l'assistance.",
        empty: {
          button: "Créer un tableau d'affichage",
          employee: {
            headline: "Vous n'avez accès à aucun tableau d'affichage",
            body: 'Veuillez contacter votre responsable pour en savoir plus',
          },
          manager: {
            headline: "Vous n'avez aucun tableau d'affichage",
            body: "Créez un tableau d'affichage et envoyez des messages à votre équipe dès maintenant",
          },
        },
        filter_empty: {
          headline: "Aucun tableau d'affichage ne correspond à votre filtre",
          body: 'Veuillez ajuster votre filtre et réessayer',
        },
      },
    },

    notifications_screen: {
      empty: {
        title: 'Aucune notification',
        body: "Faites une pause. Nous vous préviendrons dès qu'il y aura du nouveau.",
      },
    },

    new_message_channel_screen: {
      title: 'Nouveau canal',
      name_placeholder: 'Nom du canal',
      make_private: 'Rendre privé',
      make_private_desc: "Un canal privé n'est visible et accessible que sur invitation.",
      channel_members_desc: 'Qui souhaitez-vous ajouter à ce canal\u00a0?',
    },

    message_channel_details_screen: {
      members_kept: 'Ces personnes ne peuvent pas être retirées ici et restent dans le canal : {{names}}',
      title: 'Détails du canal',
      notification_desc: 'Recevez une notification à chaque nouveau message',
    },

    edit_message_channel_screen: {
      title: 'Modifier le canal',
    },

    invite_to_channel_screen: {
      title: 'Inviter',
    },

    select_channel_screen: {
      title: 'Nouveau chat',
      browse_channels: 'Parcourir les canaux',
      new_channel: 'Créer un nouveau canal',
      search: "Rechercher des membres de l'équipe",
    },

    new_message_board_screen: {
      title: 'Nouveau tableau',
      includes_future_hires: 'Inclure les futures recrues',
      includes_future_hires_desc: 'Partager automatiquement ce tableau avec les nouvelles recrues',
      members_desc: 'Qui peut accéder à ce tableau',
      all: "Tous les membres de l'équipe",
      specific: 'Certains employés',
      only_me: 'Moi uniquement',
    },

    message_board_roles: {
      admin: 'ADMIN',
      write: 'ÉCRITURE',
      read: 'LECTURE',
    },

    message_board_screen: {
      empty: {
        headline: "Ce tableau d'affichage ne contient aucun message",
        body: {
          manager: 'Envoyez dès maintenant le premier message à votre équipe',
          employee: 'Veuillez contacter votre responsable pour en savoir plus',
        },
        button: 'Créer un message',
      },
      filter_empty: {
        headline: 'Aucun message ne correspond à votre filtre',
        body: 'Veuillez ajuster votre filtre et réessayer',
      },
      menu: {
        create_message: 'Créer un message',
        edit: 'Modifier le tableau',
        delete: {
          text: "Supprimer le tableau d'affichage",
          confirmation: 'Supprimer définitivement ce tableau\u00a0?',
        },
      },
    },

    message_board_post_screen: {
      acknowledge_note: '⚠️ Veuillez confirmer la lecture de ce message',
      acknowledge_message: 'Confirmer la lecture',
      comment_placeholder: '+ Ajouter un commentaire',
      no_title: 'Sans titre',
      by: 'Par',
      category_by: '{{category}} par',
      unread: 'Non lu',
      menu: {
        edit: 'Modifier le message',
        delete: {
          text: 'Supprimer le message',
          confirmation: 'Supprimer définitivement ce message\u00a0?',
        },
      },
      not_acknowledged_yet: 'Lecture non confirmée',
      acknowledged: 'Vous avez confirmé la lecture de ce message le {{date}} à {{time}}',
      acknowledgement_required: '⚠️ Lecture à confirmer',
      mark_as_unacknowledged_confirmation: 'Annuler la confirmation de lecture de ce message\u00a0?',
      acknowledged_info: 'Lecture confirmée le {{date}} à {{time}}',
    },

    new_message_board_post_screen: {
      title: 'Nouveau message',
      category: 'Catégorie (facultatif)',
      title_placeholder: 'Titre du message',
      content_placeholder: 'Contenu du message...',
      notify_desc: 'À la publication, prévenir...',
      all: 'Tous les membres de ce tableau',
      specific: 'Uniquement certains employés',
      none: 'Personne',
      acknowledgement_required: 'Confirmation de lecture requise',
      acknowledgement_required_desc:
        'Demander aux destinataires choisis de confirmer la lecture de ce message',
    },

    edit_message_board_post_screen: {
      title: 'Modifier le message',
    },

    new_todo_screen: {
      priority_medium: 'Moyenne',
      priority_high: 'Haute',
    },
    document_preview_screen: {
      cannot_show:
        'Ce fichier ne peut pas être affiché ici. Ouvrez-le dans une autre application pour le lire.',
      load_failed: "Le fichier n'a pas pu être chargé.",
      open_file: 'Ouvrir le fichier',
      acknowledge_button: 'Confirmer la lecture',
      acknowledged: 'Vous avez confirmé la lecture de ce document le {{date}} à {{time}}',
      mark_as_unacknowledged_confirmation: 'Annuler la confirmation de lecture de ce document\u00a0?',
    },

    today_tasks_screen: {
      title: 'Tâches du jour',
      shift_tasks: 'Tâches du poste',
      empty: {
        headline: 'Plus rien à faire',
        body: "Nous vous préviendrons dès qu'il y aura du nouveau",
      },
      note: 'Les listes de tâches des postes qui vous sont attribués apparaîtront ici.',
      done_desc: 'Cette tâche a été marquée comme terminée.',
      date_tasks: 'Listes de tâches du {{date}}',
      filter_empty: {
        headline: '',
        body: '',
      },
      done_info: '{{employeeName}} a marqué cette tâche comme terminée le {{date}} à {{time}}.',
    },

    task_lists_screen: {
      title: 'Listes de tâches',
      empty: {
        headline: 'Plus rien à faire',
        body: 'Vous pouvez attribuer des tâches à vos employés en créant des postes dans notre application web sur',
      },
      filter_empty: {
        headline: '',
        body: '',
      },
    },

    home_screen: {
      others_channels: 'Autres',
      others_channels_desc: 'Parcourir les canaux ou en créer un',
      sample_data:
        "Pour vous aider à comprendre l'application et à en tirer le meilleur parti, nous avons ajouté du contenu d'exemple. Vous pouvez le supprimer à tout moment dans Menu > Mon entreprise.",
      update_availability: 'Mes disponibilités',
      update_availability_desc:
        'Indiquez à votre responsable vos indisponibilités et les moments où vous préférez travailler',
      my_team: 'Mon équipe',
      my_team_desc_manager: 'Ajoutez un membre à ce compte pour commencer à planifier et à discuter',
      my_team_desc_employee: 'Cherchez un collègue et consultez ses coordonnées',
      get_started_steps: {
        steps: {
          workspace_details: 'Personnalisez votre entreprise',
          workspace_details_desc:
            "Ajoutez les missions, l'adresse de travail et les heures de poste par défaut",
          add_your_team: 'Ajoutez votre équipe',
          add_your_team_desc:
            'Ajoutez un membre à cet espace de travail pour commencer à planifier et à discuter',
          build_your_first_schedule: 'Attribuez votre premier poste',
          build_your_first_schedule_desc: 'Créez votre premier poste et publiez-le auprès de vos employés',
        },
        instruction: {
          add_your_team: {
            heading: 'Parfait\u00a0!',
            content: 'Faites venir votre équipe pour pouvoir planifier ses postes',
          },
          build_your_first_schedule: {
            heading: 'Génial\u00a0!',
            content: 'Créons quelques postes et envoyons à votre équipe son premier horaire',
          },
          finish: {
            heading: 'Bravo, tout est prêt\u00a0!',
            content:
              "Nous avons aussi préparé des tutoriels et des vidéos pour vous apprendre à utiliser l'application. Envie d'y jeter un œil\u00a0?",
            ok_show_me: 'OK, montrez-moi',
          },
          workspace_details: {
            heading: 'Bonjour, je suis Maya, de Norvik\u00a0!',
            content:
              'Je vous aide à tout mettre en place pour mieux planifier votre équipe.\nTouchez ci-dessous pour commencer 👇',
          },
          try_web_app: 'Profitez de toutes les fonctionnalités sur ordinateur\nsur {{- webAppUrl}}',
          web_intro: 'Présentation de Norvik Web',
        },
      },
      employee_get_started_steps: {
        steps: {
          update_profile: 'Complétez votre profil',
          update_profile_desc: 'Ajoutez une photo de profil et vérifiez vos autres informations',
          update_availability: 'Indiquez vos disponibilités',
          update_availability_desc:
            'Précisez vos indisponibilités et les moments où vous préférez travailler\u00a0: vos responsables planifieront mieux',
          clock_in: 'Pointez pour votre premier poste',
          clock_in_desc: 'Enregistrez facilement vos heures de travail avec Norvik',
        },
        instruction: {
          update_availability: {
            heading: 'Parfait\u00a0!',
            content: 'Ajoutons vos disponibilités pour que votre responsable puisse planifier vos postes.',
          },
          clock_in: {
            heading: 'Génial\u00a0!',
            content: 'Pointez pour votre premier poste',
          },
          update_profile: {
            heading: 'Bonjour, je suis Maya, de Norvik\u00a0!',
            content:
              'Je vous aide à tout mettre en place pour mieux travailler en équipe.\nTouchez ci-dessous pour commencer 👇',
          },
        },
        clock_in_messages: {
          pending_shift: {
            title: 'Confirmation requise',
            message: 'Veuillez confirmer le poste qui vous est attribué avant de pointer',
          },
          no_scheduled_shift: {
            title: 'Aucun poste planifié',
            short_message: "Vous n'avez aucun poste planifié aujourd'hui.",
            message:
              "Vous n'avez aucun poste planifié aujourd'hui. Vous pouvez toutefois commencer un poste non planifié ci-dessous",
          },
        },
      },
      shifts_and_requests: {
        sent_leave_request: {
          title: 'Demande de congé',
          content: "En attente d'approbation par {{approverName}}",
        },
        today_snapshot: 'Aperçu du jour',
        this_week_snapshot: 'Aperçu de la semaine',
        this_week: 'Cette semaine',
        this_week_empty: "Vous n'avez aucun poste planifié cette semaine.",
        requests_for_you: 'Demandes reçues',
        requests_you_sent: 'Demandes envoyées',
        show_more: 'En afficher plus...',
        pending_sync_shifts: {
          title: 'Synchronisation échouée',
          desc: "Les pointages de ces postes n'ont pas pu être synchronisés avec le serveur Norvik. Touchez un poste pour réessayer.",
        },
        received_leave_request: {
          title: '{{employeeName}} vous a envoyé une demande de congé',
        },
      },
      snapshot: {
        currently_clocked_in: 'En poste actuellement',
        currently_on_break: 'En pause actuellement',
        currently_late: 'En retard actuellement',
        time_offs: 'Congés',
        total_scheduled_shifts: 'Total des postes planifiés',
        unfilled_open_shifts: 'Postes libres à pourvoir',
        unfinished_shifts: 'Postes non terminés',
        pending_timesheets: 'Feuilles de temps en attente',
        awaiting_to_confirm: 'À confirmer',
      },
    },

    shifts_home_screen: {
      timesheets: 'Feuilles de temps',
      my_timesheets: 'Mes feuilles de temps',
      leaves: 'Congés',
      my_leaves: 'Mes congés',
      my_availability: 'Mes disponibilités',
      shift_requests: 'Offres et échanges',
      my_shift_requests: 'Mes offres et échanges',
    },

    workspace_screen: {
      manage_company: 'Mon entreprise',
      my_dashboard: 'Mon tableau de bord',
      people: 'Mon équipe',
      about: 'À propos',
      product_guidelines: "Guide d'utilisation",
      delete_sample_data: "Supprimer le contenu d'exemple",
      delete_sample_data_confirmation: "Supprimer tout le contenu d'exemple\u00a0?",
      rate_us: 'Vous aimez Norvik\u00a0? Évaluez-nous\u00a0!',
    },

    company_dashboard_screen: {
      title: 'Tableau de bord',
      worked_hours: {
        title: 'Heures travaillées',
      },
      note: 'Remarque\u00a0: ces heures sont calculées à partir des feuilles de temps créées. Vous pouvez les vérifier dans la section Mes feuilles de temps',
      my_dashboard_title: 'Mon tableau de bord',
      overview_title: "Vue d'ensemble",
      overview: {
        most_reliable_title: 'Les plus fiables',
        most_leave_days_title: 'Le plus de congés',
        most_late_title: 'Le plus de retards',
        most_absent_title: "Le plus d'absences",
        this_month_data: 'Résumé du mois',
      },
      filter_message: {
        default: '',
        with_from: 'À partir du {{fromTime}}',
        with_to: " jusqu'au {{toTime}}",
        with_schedule_name: ' dans {{scheduleName}}',
      },
    },

    home_menu: {
      new_leave_request: {
        title: 'Nouvelle demande de congé',
      },
      start_unscheduled_shift: {
        title: 'Poste non planifié',
      },
    },

    app_tour: {
      scheduling: {
        title: 'Créez vos horaires en quelques minutes',
        description:
          'Planifiez votre équipe selon les disponibilités, les compétences, les rôles et les lieux, puis envoyez directement les horaires à chacun.',
      },
      attendance_tracking: {
        title: 'Pointez en toute simplicité',
        description:
          "Les employés consultent leurs postes et pointent à l'arrivée et au départ directement sur leur téléphone.",
      },
      timesheets: {
        title: 'Suivez les heures des employés',
        description:
          'Norvik enregistre automatiquement et en toute sécurité les feuilles de temps des employés. Vérifiez, modifiez et approuvez les feuilles de temps pour une paie précise.',
      },
    },

    book_a_demo: {
      title: 'Réserver une démo',
      description: 'Réservez une démo GRATUITE pour découvrir comment fonctionne Norvik.',
      button: 'Réserver\nmaintenant',
    },

    product_tour_screen: {
      title: 'Comment cela fonctionne',
      finish: 'Terminer',
    },

    welcome_screen: {
      slide1: {
        title: 'Planifiez plus vite',
        content:
          'Abandonnez les horaires papier et\nles feuilles de calcul manuelles.###Créez des horaires sur votre téléphone et prévenez votre équipe instantanément.',
      },
      have_join_code: {
        second: 'Touchez ici',
        first: 'Un code de participation\u00a0? ',
      },
      home: {
        title: 'Le travail en équipe\nsimplifié',
        content:
          'Planifiez, communiquez et gérez\nvotre équipe dans une seule appli.\nPartout, à tout moment.',
      },
      slide2: {
        title: 'Suivez les heures\nplus facilement',
        content:
          "Le personnel pointe à l'arrivée et au départ à l'aide de son téléphone. ###Les heures de travail sont enregistrées avec précision pour une paie correcte.",
      },
      slide3: {
        title: 'Tenez votre équipe\ninformée',
        content: 'Publiez des annonces, discutez en privé\net échangez rapidement sur les horaires',
      },
      slide4: {
        title: 'Faites-en plus\nensemble',
        content:
          'Envoyez les horaires, les postes et les tâches directement sur les téléphones des employés.###Chacun sait sur quoi il doit travailler, quand et où.',
      },
    },

    sign_in_screen: {
      title: 'Connexion',
      use_email: "Utiliser l'e-mail",
      use_phone: 'Utiliser le téléphone',
      pending_membership: "Votre compte est en attente d'approbation par vos responsables.",
      rejected_membership:
        'Votre demande de participation a été rejetée. Veuillez contacter votre responsable pour en savoir plus',
      deactivated_membership:
        'Votre compte est désactivé. Veuillez contacter votre responsable pour en savoir plus.',
      sending_code_error: "Impossible d'envoyer le code de vérification. Veuillez réessayer plus tard",
    },

    sign_up_welcome_screen: {
      title: 'Vous êtes...\u00a0?',
      sub_title: '',
      business_owner: "Chef d'entreprise",
      business_owner_sub: 'Créez un compte professionnel pour gérer votre équipe',
      employee: 'Employé',
      employee_sub: 'Rejoignez votre équipe pour recevoir vos informations de travail instantanément',
    },

    sign_up_business_owner_info_screen: {
      title: "D'abord, parlez-nous de vous...",
    },

    sign_up_business_new_workspace_screen: {
      title: 'Bonjour {{name}}\u00a0! 👋',
      subtitle: 'Parlez-nous un peu de votre entreprise',
      business_name: "Nom de l'entreprise (ex.\u00a0: Chez Léa)",
      size: "Nombre d'employés",
    },

    sign_up_business_industry_screen: {
      title: 'Parfait, encore quelques détails',
      subtitle: 'Pour mieux personnaliser votre expérience',
      header: "Quel est votre secteur d'activité\u00a0?",
      sign_up: 'Créer un compte',
      already_joined: {
        email: {
          button: "Changer d'e-mail",
          info: 'Un compte est déjà associé à cette adresse e-mail',
          instruction:
            'Veuillez utiliser une autre adresse e-mail pour vous inscrire. Si ce compte est le vôtre, vous pouvez vous connecter maintenant',
        },
        phone_number: {
          button: 'Changer de numéro',
          info: 'Un compte est déjà associé à ce numéro de téléphone',
          instruction:
            'Veuillez utiliser un autre numéro de téléphone pour vous inscrire. Si ce compte est le vôtre, vous pouvez vous connecter maintenant',
        },
      },
    },

    sign_up_business_purpose_and_payroll_screen: {
      title: 'Faisons plus ample connaissance',
      subtitle: 'Pour mieux personnaliser votre expérience',
      q1: {
        title: "Qu'attendez-vous de Norvik\u00a0?",
        a1: 'Gagner du temps sur la planification',
        a2: 'Suivre les heures travaillées',
        a3: "Gérer la paie de l'équipe",
      },
      q2: 'Quel logiciel de paie utilisez-vous\u00a0?',
    },

    sign_up_business_start_time_and_referrer_screen: {
      q2: {
        title: 'Comment avez-vous connu Norvik\u00a0?',
        a2: "Conseil d'un proche",
        a3: "Lecture d'avis ou de blogs",
        a5: 'Recherche sur Internet',
        a1: "J'ai déjà utilisé Norvik",
        a4: 'Une publicité pour Norvik',
      },
      done: "Terminé\u00a0! C'est parti",
      q1: {
        title: 'Quand souhaitez-vous améliorer la planification de votre équipe\u00a0?',
        a1: 'Dès que\npossible',
        a2: 'Dans un avenir\nproche',
        a3: 'Je regarde\nseulement',
      },
    },

    sign_up_employee_join_screen: {
      title: 'Saisissez votre code',
      subtitle: 'Demandez un code de participation à votre responsable, puis saisissez-le ici',
      request: 'Envoyer la demande',
      enter_code: 'Saisir le code',
      already_joined: {
        second: 'connectez-vous ici',
        first: 'Si vous avez reçu une invitation par e-mail ou par SMS, ',
      },
      invalid_code: "Le code ci-dessus n'est pas valide",
    },

    sign_up_employee_account_screen: {
      title: 'Vos informations',
      subtitle: 'Complétez votre profil pour que vos collègues vous reconnaissent',
      join_now: 'Rejoindre',
      already_requested_to_join: 'Vous avez déjà demandé à rejoindre cet espace de travail',
    },

    sign_up_employee_select_account_screen: {
      title: 'Choisissez votre compte',
      subtitle:
        'Si vous figurez parmi les employés ci-dessous, veuillez choisir votre compte pour commencer.',
    },

    sign_up_employee_congrats_screen: {
      title: 'Félicitations, {{name}}\u00a0!',
      subtitle_pending: 'Votre demande de participation a été envoyée.',
      callout_pending:
        'Nous vous enverrons un e-mail dès que votre demande sera approuvée\u00a0; vous pourrez alors vous connecter.',
      ok: 'OK, compris\u00a0!',
      subtitle_approved: 'Votre demande de participation a été approuvée.',
      goto_login: 'Se connecter',
      callout_approved: '',
    },

    sign_in_verification_screen: {
      title: 'Code de vérification',
      resend_successfully: 'Code de vérification envoyé',
      resend_code: 'Renvoyer le code',
      code: 'code de vérification',
      sub_title_phone:
        'Veuillez entrer le code OTP que nous avons envoyé à {{phoneNumber}}. Le code OTP est valable pendant 30 minutes',
      sub_title_email:
        'Veuillez entrer le code OTP que nous avons envoyé à {{email}}. Le code OTP est valable pendant 30 minutes',
      resend_description: 'Rien reçu\u00a0? Demandez un nouveau code dans {{seconds}} secondes',
      code_length_error_message: 'Le code de vérification doit comporter {{length}} chiffres',
      code_invalid_error_message: "Le code de vérification n'est pas valide",
    },

    select_workspace_screen: {
      greeting: 'Bonjour 👋',
      invited_description: "Choisissez l'équipe à laquelle vous connecter\u00a0:",
      no_membership_description: {
        default: "Aucune entreprise n'est associée à ce compte.",
        email: "Aucune entreprise n'est associée à cette adresse e-mail",
        phone_number: "Aucune entreprise n'est associée à ce numéro de téléphone",
      },
      no_membership_instruction:
        'Pour rejoindre le compte de votre entreprise, demandez un code de participation au propriétaire du compte.',
      get_started: "Super, c'est parti\u00a0!",
      or_login_with_another_account: 'Ou connectez-vous avec un autre compte',
      greeting_with_user: 'Bonjour {{currentUserName}} 👋',
    },

    not_invited_screen: {
      button_text: "J'ai un code de participation",
    },

    already_joined_screen: {
      description: 'Un compte est déjà associé à cette adresse e-mail',
      instruction: 'Si ce compte est le vôtre, vous pouvez vous connecter maintenant',
      button_text: 'Ou saisir un autre code de participation',
    },

    language_screen: {
      change_language_confirmation: "L'application va se recharger pour que la modification prenne effet.",
    },

    delete_account_screen: {
      reasons: {
        low_quality: 'Qualité insuffisante',
        missing_features: 'Fonctions manquantes',
        too_complex: 'Trop compliqué',
        too_expensive: 'Trop cher',
        customer_service: 'Service client',
        unused: 'Non utilisé',
        found_alternative: 'Autre solution trouvée',
        other: 'Autre',
      },
      title: 'Supprimer le compte',
      heading: 'Nous sommes tristes de vous voir partir...',
      subhead: 'Avant votre départ, dites-nous pourquoi vous nous quittez. Chaque avis nous aide\u00a0!',
      desc1:
        'Si vous supprimez votre compte, vous ne pourrez plus vous connecter ni consulter votre horaire.',
      desc3:
        'Le traitement peut prendre quelques jours\u00a0; nous vous contacterons dès que votre compte sera supprimé.',
      success_message: 'Vous recevrez bientôt un e-mail',
      note: 'Souhaitez-vous ajouter quelque chose\u00a0? (Facultatif)',
      send_request: 'Envoyer la demande',
      desc2: "Pour supprimer votre compte, soumettez une demande à notre équipe d'assistance. ",
    },

    people_screen: {
      people_tab: {
        missing_info_modal: {
          title: 'Adresse e-mail manquante',
          title_plural: 'Adresses e-mail manquantes',
          desc: "Il manque l'adresse e-mail de {{count}}\u00a0membre de l'équipe. Souhaitez-vous lui envoyer un code de participation maintenant\u00a0?\nCela lui permettra de se connecter à l'application Norvik et de configurer son compte.",
          desc_plural:
            "Il manque l'adresse e-mail de {{count}}\u00a0membres de l'équipe. Souhaitez-vous leur envoyer un code de participation maintenant\u00a0?\nCela leur permettra de se connecter à l'application Norvik et de configurer leur compte.",
          share_now: 'Partager',
        },
        missing_info_member: "{{count}}\u00a0membre de l'équipe sans adresse e-mail",
        missing_info_member_plural: "{{count}}\u00a0membres de l'équipe sans adresse e-mail",
        missing_info_member_desc:
          'Veuillez ajouter leur adresse e-mail ou leur envoyer un code de participation',
        all_employees: 'Tout le personnel {{state}}',
        working_today: "Personnel {{state}} présent aujourd'hui",
        no_employees: 'Aucun employé',
        off_today: "Personnel {{state}} en repos aujourd'hui",
        filter_message: '{{- employees}} dans {{- schedule}}',
      },
    },

    people_search_screen: {
      search_hint: 'Veuillez saisir un nom pour continuer',
      search_results: 'Résultats',
      no_search_results: 'Personne ne correspond à votre recherche. Veuillez réessayer avec un autre nom.',
    },

    user_menu_screen: {
      update_profile: 'Modifier le profil',
      my_availability: 'Mes disponibilités',
      rate_us_suggestion: 'Cette application vous est utile\u00a0? Faites-la connaître.',
      rate_us: 'Évaluez-nous',
      sign_out_confirmation: 'Se déconnecter\u00a0?',
    },

    about_screen: {
      title: 'À propos',
      legal: 'Mentions légales',
      terms: "Conditions d'utilisation",
      privacy: 'Confidentialité',
    },

    company_management_screen: {
      title: 'Mon entreprise',
      positions: 'Missions',
      payroll_setup: 'Paramètres de paie',
      access_management: 'Gestion des accès',
      general: {
        title: 'Général',
        timezone: 'Fuseau horaire',
        timezone_description:
          "Le fuseau horaire dépend du lieu où se trouvait la personne qui a créé ce compte professionnel. Le modifier a une incidence sur les fonctionnalités de Norvik liées à l'heure.",
        typical_work_hours: 'Durée de travail type',
        common_shift_time: 'Heures de poste usuelles',
        week_starts_on: 'Premier jour de la semaine',
        update_week_starts_on_confirmation:
          "L'application va se recharger pour que la modification prenne effet.",
      },
      clock_in_methods: {
        title: 'Modes de pointage',
        facial_recognition: {
          title: 'Photo',
          description: 'Pour pointer, il faut prendre un selfie sur le lieu de travail.',
        },
        locations: {
          title: 'Position',
          description: 'Pour pointer, il faut enregistrer sa position GPS sur le lieu de travail.',
        },
        wifi_network: {
          title: 'Réseau Wifi',
          description: 'Pour pointer, il faut se connecter au réseau Wifi du lieu de travail.',
        },
      },
      scheduling: {
        title: 'Planification',
        private_scheduling: {
          title: 'Horaires privés',
          description: 'Les employés ne voient que leur propre horaire',
        },
        auto_clock_out_duration: {
          title: 'Fin automatique des postes après',
          description: "Les postes prennent fin automatiquement {{duration}} après l'heure de fin prévue",
        },
      },
      breaks: {
        title: 'Pauses',
        auto_deduct_unpaid_breaks: {
          title: 'Déduire les pauses non payées',
          description:
            'Les pauses non payées prévues pendant les postes sont automatiquement déduites des feuilles de temps lorsque les employés ne les pointent pas',
        },
      },
      timesheets: {
        auto_round: {
          title: 'Arrondir automatiquement les feuilles de temps',
          description:
            'Si cette option est activée, les feuilles de temps issues des postes sont automatiquement arrondies selon les paramètres ci-dessous. Sinon, elles ne sont pas arrondies automatiquement, mais vous pouvez les arrondir à la main selon ces mêmes paramètres.',
        },
        round_start_time_to_scheduled_time_if_earlier: {
          title: "Arrondir le début à l'heure prévue s'il est plus tôt",
          description:
            "Si cette option est activée, l'heure de début de la feuille de temps est arrondie à l'heure de début prévue lorsque l'heure enregistrée est plus tôt que prévu. Si elle est plus tard que prévu, elle est arrondie selon les paramètres ci-dessous.",
        },
        round_start_time: {
          title: "Arrondi de l'heure de début",
          description: "Ce paramètre détermine comment l'heure de début de la feuille de temps est arrondie.",
        },
        round_end_time_to_scheduled_time_if_after: {
          title: "Arrondir la fin à l'heure prévue si elle est plus tard",
          description:
            "Si cette option est activée, l'heure de fin de la feuille de temps est arrondie à l'heure de fin prévue lorsque l'heure enregistrée est plus tard que prévu. Si elle est plus tôt que prévu, elle est arrondie selon les paramètres ci-dessous.",
        },
        round_end_time_to_scheduled_time_if_earlier: {
          title: "Arrondir la fin à l'heure prévue si elle est plus tôt",
          description:
            "Si cette option est activée, l'heure de fin de la feuille de temps est arrondie à l'heure de fin prévue lorsque l'heure enregistrée est plus tôt que prévu. Sinon, l'heure de fin est arrondie selon les paramètres ci-dessous.",
        },
        round_end_time: {
          title: "Arrondi de l'heure de fin",
          description: "Ce paramètre détermine comment l'heure de fin de la feuille de temps est arrondie.",
        },
        round_break_to_scheduled_break_if_shorter: {
          title: 'Arrondir la pause à la durée prévue si elle est plus courte',
          description:
            "Si cette option est activée, la durée de pause de la feuille de temps est arrondie à la durée de pause prévue lorsqu'elle est plus courte. Si la pause est plus longue que prévu, elle est arrondie selon les paramètres ci-dessous.",
        },
        round_break: {
          title: 'Arrondi de la pause',
          description:
            'Ce paramètre détermine comment la durée de pause de la feuille de temps est arrondie.',
        },
        no_rounding: "Pas d'arrondi",
        rounding_description:
          "Seules les feuilles de temps en attente issues des postes sont arrondies. Celles qui sont soumises à la main ou issues d'un congé ne le sont pas.",
        rounding_type_description: 'Exemple\u00a0: {{original}} sera arrondi à {{rounded}}.',
      },
      footer: `Retrouvez d'autres paramètres dans notre application web sur ${WebDashboard.host}.\n\nMerci de votre soutien`,
    },

    company_management_schedules_screen: {
      title: 'Horaires',
      description:
        'Un horaire permet de regrouper des employés. Vous y ajoutez des postes. Un horaire peut correspondre à un lieu, à une équipe ou à un service.',
      add_button: 'Ajouter un horaire',
      delete_confirmation: "Supprimer définitivement l'horaire {{scheduleName}}\u00a0?",
    },

    company_management_new_schedule_screen: {
      title: 'Nouvel horaire',
      name_placeholder: "Nom de l'horaire",
      default_job_site: 'Lieu par défaut',
    },

    company_management_edit_schedule_screen: {
      title: "Modifier l'horaire",
    },

    company_management_payroll_setup_screen: {
      description:
        'Un calendrier de paie fixe les dates de début et de fin des périodes pour lesquelles vous payez vos employés. Vous pouvez créer plusieurs calendriers pour payer différents employés ou groupes.',
      pay_period_calendars: 'Calendriers de paie',
      delete_confirmation:
        'Supprimer définitivement le calendrier de paie {{payCalendarPeriodName}}\u00a0?\nSes employés seront ajoutés au calendrier de paie par défaut.',
    },

    company_management_new_pay_period_screen: {
      title: 'Nouvelle période',
      name_placeholder: 'Nom de la période de paie',
      pay_period: 'Période de paie',
      pay_end_date: 'Jour de paie',
      last_date_of_month: 'Dernier jour du mois',
      upcoming_paydays_preview: 'Aperçu des prochains jours de paie',
      employee_note:
        'Chaque employé doit appartenir à une période de paie. Les employés que vous ajoutez seront retirés de leur période de paie actuelle.',
    },

    company_management_edit_pay_period_screen: {
      title: 'Modifier la période',
      employee_note:
        "Chaque employé doit appartenir à une période de paie. Pour retirer un employé de celle-ci, veuillez l'ajouter à une autre.\nLes employés que vous ajoutez seront retirés de leur période de paie actuelle.",
    },

    company_management_groups_screen: {
      description:
        'Les missions sont les rôles, les fonctions ou les tâches de votre entreprise. Un magasin peut par exemple avoir "Caisse", "Vente" ou "Nettoyage".',
      delete_confirmation: 'Supprimer définitivement la mission {{groupName}}\u00a0?',
    },

    company_management_group_details_screen: {
      edit_menu_item: 'Modifier la mission',
      delete_menu_item: 'Supprimer la mission',
      empty_note: "Cette mission n'a encore aucun membre. Touchez Modifier pour en ajouter.",
    },

    company_management_new_group_screen: {
      title: 'Nouvelle mission',
      name_placeholder: 'Nom de la mission',
    },

    company_management_edit_group_screen: {
      title: 'Modifier la mission',
      save_your_changes:
        'Une fois la liste des membres modifiée, touchez le bouton "Enregistrer" pour conserver vos modifications',
    },

    company_management_access_management_screen: {
      description:
        "La gestion des accès vous permet de choisir les informations que votre équipe peut voir et les actions qu'elle peut effectuer dans Norvik. Attribuez des rôles pour accorder des niveaux d'accès précis à certains membres.",
    },

    company_management_edit_access_role_screen: {
      empty: {
        information: "Aucun membre n'a encore ce niveau d'accès. Touchez Modifier pour en ajouter.",
      },
    },

    notification_setting_screen: {
      allowed: 'Tout est en ordre\u00a0! Les notifications sont autorisées.',
      unavailable: 'Les notifications ne sont pas disponibles sur cet appareil.',
      title: 'Notifications par e-mail',
      shift_published: 'Nouveaux postes publiés',
      shift_published_desc: "M'envoyer un e-mail quand de nouveaux postes sont publiés",
      shift_reminder: 'Rappel de poste',
      shift_reminder_desc: "M'envoyer un e-mail quand mon poste est sur le point de commencer",
      shift_offer_request: 'Offres de poste',
      shift_offer_request_desc: "M'envoyer un e-mail quand quelqu'un me propose un poste",
      shift_swap_request: 'Échanges de poste',
      shift_swap_request_desc: "M'envoyer un e-mail quand quelqu'un me propose un échange de poste",
    },

    reminder_setting_screen: {
      title: 'Rappels',
    },

    privacy_setting_screen: {
      title: 'Confidentialité et sécurité',
    },

    employee_screen: {
      top_menu: {
        edit_description: "Modifier le profil de l'employé",
        archive_description: "Archiver l'employé",
        unarchive_description: "Désarchiver l'employé",
      },
      sample_data_info:
        "Cet employé est un exemple. Vous pouvez supprimer le contenu d'exemple dans Menu > Mon entreprise.",
      kiosk_title: 'Kiosque de pointage',
      kiosk_pin_code_desc2: 'notre application de pointage pour kiosque.',
      archive_member_confirmation: 'Archiver {{employeeName}}\u00a0?',
      unarchive_member_confirmation: 'Désarchiver {{employeeName}}\u00a0?',
      empty_email_warning:
        "Il manque une adresse e-mail pour {{employeeName}}. Ajoutez-la ou envoyez un code de participation\u00a0: l'application Norvik permet de gérer ses disponibilités, de demander des congés, de pointer et d'effectuer d'autres tâches utiles.",
      kiosk_pin_code_desc1:
        "{{employeeName}} peut utiliser ce code pour pointer à l'arrivée et au départ avec ",
    },

    new_user_screen: {
      title: 'Nouveau membre',
      newly_added: 'Ajoutés récemment',
      add_member: 'Ajouter',
      add_another: 'Membre suivant',
      done_message: 'Les nouveaux membres recevront bientôt une invitation par e-mail.',
      success_message: 'Membre ajouté\u00a0! Touchez "Membre suivant" pour en ajouter un autre',
      protip:
        "Astuce\u00a0: ajoutez des membres sans adresse e-mail, puis partagez le code de participation avec votre équipe. Les employés qui rejoignent l'équipe avec ce code peuvent choisir leur nom parmi ces membres pour terminer la configuration de leur compte.",
    },

    edit_user_profile_screen: {
      photo: 'Photo de profil',
      photo_too_small: 'Fichier trop petit',
      photo_not_uploaded:
        "Le profil a été enregistré, mais la photo n'a pas pu être envoyée. Veuillez réessayer.",
      email_kept: 'Une adresse e-mail peut être remplacée, mais pas supprimée. Le reste a été enregistré.',
      update_avatar: 'Changer la photo de profil',
      remove_avatar: 'Supprimer la photo de profil',
    },

    new_job_site_screen: {
      title: 'Nouveau lieu',
      description:
        "Les lieux de travail sont les endroits où travaille votre équipe. Ils sont utiles lorsque vous planifiez des employés qui se déplacent d'un endroit à l'autre. Vous pouvez définir le lieu de travail par défaut de chaque horaire dans Mon entreprise > Horaires.",
      empty: 'Aucun lieu de travail pour le moment',
      no_search_results:
        'Aucun lieu de travail ne correspond à votre recherche. Veuillez réessayer avec un autre nom.',
      add_button: 'Ajouter un lieu de travail',
      name_placeholder: 'Nom du lieu de travail',
      address_placeholder: 'Adresse postale (ex.\u00a0: 12 rue de la Paix)',
      note_placeholder:
        '+ Ajoutez une note ici. Elle sera reprise automatiquement dans la note de chaque nouveau poste...',
      got_wifi: 'Les employés peuvent se connecter à ce Wifi pour pointer.',
      ask_to_apply_current_wifi: "Une fois le Wifi défini, les employés pourront s'y connecter pour pointer.",
      pay_rate: 'Taux horaire',
      pay_rate_unit: 'unités/heure',
      schedules_note:
        "Si aucun horaire n'est choisi, ce lieu de travail sera accessible à tous les horaires.",
      wifi_permission_denied:
        "Veuillez autoriser l'accès à la position pour définir le Wifi de ce lieu. Les employés pourront ensuite s'y connecter pour pointer.",
      cannot_get_wifi_info:
        "Veuillez vous connecter à un réseau pour définir le Wifi de ce lieu. Les employés pourront ensuite s'y connecter pour pointer.",
      address_not_found: 'Aucune adresse trouvée. Essayez avec la rue et la ville.',
      address_search_failed: 'La recherche des adresses a échoué. Vérifiez votre connexion Internet.',
      geographic_error_message:
        "Impossible de déterminer l'adresse de ce lieu. Veuillez choisir une adresse dans la liste déroulante.",
    },

    edit_job_site_screen: {
      title: 'Modifier le lieu',
      delete_confirmation: 'Supprimer définitivement le lieu de travail {{jobSiteName}}\u00a0?',
    },

    add_your_team_screen: {
      title: 'Ajoutez votre équipe',
      description: 'Ajoutez des membres à votre équipe pour commencer à planifier et à discuter',
      add_team_member: 'Ajouter un e-mail à la main',
      share_join_code: 'Partager le code',
      join_code_desc:
        "Les employés qui rejoignent l'équipe avec le code de participation peuvent choisir leur nom parmi les membres sans adresse e-mail pour terminer la configuration de leur compte.",
      import_from_contacts: 'Importer des contacts',
    },

    share_join_code_screen: {
      title: 'Partager le code',
      description: "Envoyez ce code secret à votre équipe pour qu'elle vous rejoigne rapidement",
      tap_to_share: 'Toucher pour partager',
      enable: 'Activer le code secret',
      enable_description:
        "Les membres de l'équipe peuvent utiliser le code\npour rejoindre le compte de votre équipe",
      require_approval: 'Approbation requise',
      require_approval_description:
        "Les membres de l'équipe ont besoin de votre accord\npour rejoindre le compte de votre équipe",
      how_to_use_step_1: 'Copiez le code',
      how_to_use_step_2: 'Envoyez le code aux membres de votre équipe',
      how_to_use_step_4: 'Approuvez ou rejetez les demandes de participation',
      join_code_message: {
        title: "{{userName}} vous invite sur Norvik. Rejoignez l'équipe\u00a0!",
        content:
          "Votre code secret pour rejoindre Norvik est {{code}}.\nPour commencer, ouvrez ce lien afin d'installer l'application et terminez votre inscription avec ce code.\n{{- downloadAppUrl}}",
      },
      expired_on: 'Le code ci-dessus expirera le',
      how_to_use: 'Comment utiliser ce code\u00a0?',
      how_to_use_step_3:
        'Aidez les membres de votre équipe à installer Norvik et à envoyer leur demande de participation avec le code',
      warning:
        "⚠️ Si vous avez déjà ajouté des membres sans adresse e-mail, les employés qui rejoignent l'équipe pourront choisir leur nom parmi eux pour terminer la configuration de leur compte.",
    },

    get_started_steps_screen: {
      add_positions_screen: {
        title: 'Ajoutez des missions',
        subtitle: 'Les missions peuvent être des rôles, des fonctions ou des tâches de votre entreprise',
        add_another_position: '+ Ajouter la vôtre',
        note: 'Vous pourrez ajouter et modifier des missions plus tard dans Menu > Mon entreprise.',
      },
      add_address_screen: {
        title: "Ajoutez l'adresse principale",
        subtitle: 'Elle servira de lieu de pointage par défaut',
        note: "Vous pourrez ajouter d'autres lieux plus tard dans Menu > Mon entreprise si votre entreprise compte plusieurs établissements ou si vos employés se déplacent pour travailler.",
        no_address_warning:
          'Sans adresse, Norvik ne peut pas détecter les employés qui pointent trop loin du lieu de pointage.\nContinuer quand même\u00a0?',
        no_geo_warning:
          'Impossible de localiser cette adresse. Norvik ne peut pas détecter les employés qui pointent trop loin du lieu de pointage.\nContinuer quand même\u00a0?',
      },
      add_work_time_screen: {
        title: 'Ajoutez les heures de travail',
        subtitle: 'Nous proposerons des heures adaptées pour attribuer les postes plus vite',
        common_shift_time_note:
          'Les heures de poste usuelles seront proposées par défaut à la création des postes.',
        typical_work_hours: 'Combien de temps dure un poste type dans votre entreprise\u00a0?',
        typical_work_hours_error: "La durée d'un poste type doit être supérieure à 0",
        common_shift_time: 'Quelles sont les heures de poste usuelles dans votre entreprise\u00a0?',
        night_shift_info: 'Vous avez choisi la période de {{startTime}} à {{endTime}} le lendemain.',
        warning:
          'La durée de travail type ({{typicalWorkDuration}}) ne correspond pas aux heures de poste usuelles ({{commonShiftDuration}})\nContinuer quand même\u00a0?',
      },
      add_your_team_screen: {
        title: 'Ajoutez votre équipe',
        subtitle: 'Ajoutez un membre à ce compte pour commencer à planifier et à discuter',
        note: "Vous pourrez ajouter d'autres employés et compléter leurs informations plus tard.",
        add_email: "Ajouter l'e-mail",
        sample_data_note: "Nous avons ajouté quelques employés d'exemple pour vous. ",
        join_code: ' Vous pouvez aussi ajouter des membres avec les méthodes ci-dessous.',
        member_added: '{{name}} fait maintenant partie de votre équipe.',
        positions_desc: 'Que fait {{name}}\u00a0?',
        no_email_warning:
          "Il manque une adresse e-mail pour {{userName}}. Pensez à l'ajouter dès que possible\u00a0: elle est nécessaire pour se connecter à l'application Norvik, indiquer ses disponibilités, demander un congé, envoyer des messages et pointer.",
      },
      build_your_first_schedule_screen: {
        title: 'Attribuez votre premier poste',
        subtitle: "Choisissez l'heure et la mission du poste à attribuer",
        breaks_note:
          'Vous pouvez choisir le calcul des pauses non payées (déduites automatiquement des feuilles de temps ou pointées par les employés) dans Menu > Mon entreprise.',
        published_success: 'Poste publié avec succès',
        assignee_subtitle:
          'Choisissez qui occupera le poste {{position}} le {{date}} de {{startTime}} à {{endTime}}',
        assignee_subtitle_without_position:
          'Choisissez qui occupera le poste le {{date}} de {{startTime}} à {{endTime}}',
        publish_assigned_shift_subtitle:
          'Publiez ce poste pour prévenir {{assigneeName}}. Après réception de la notification, {{assigneeName}} devra confirmer le poste.',
        published_success_subtitle:
          "Après confirmation, {{assigneeName}} pourra pointer pour ce poste avec l'application Norvik. Les feuilles de temps vous seront ensuite soumises pour vérification.",
      },
      book_demo_screen: {
        title: "Besoin d'un coup de main\u00a0?",
        subtitle: "Configurez votre compte avec l'aide de nos experts",
        content:
          "Si vous avez besoin d'aide, réservez une démo gratuite pour découvrir comment fonctionne Norvik.\nNos experts vous contacteront rapidement.",
        note: "C'est entièrement gratuit. Nos experts répondront à toutes vos questions et vous aideront à configurer votre compte sans frais.",
        book_now: 'Réserver',
      },
    },

    onboarding_feedback_screen: {
      subtitle:
        "Bonjour {{name}}, prenez un instant pour répondre à cette enquête et gagnez jusqu'à {{amount}} crédits sur votre compte.",
      leave_request: 'Demande de congé',
      rate_bad: 'Pas terrible',
      rate_ok: 'Correct',
      rate_great: 'Excellent',
      reason: {
        lack_of_features: "Il manque des fonctionnalités dont j'ai besoin",
        hard_to_use: "C'est difficile à utiliser. J'ai besoin de plus d'aide",
        buggy: "Il y a des bugs et ce n'est pas fiable",
        cumbersome: "Ça fonctionne à peu près, mais c'est assez lourd",
        just_feeling: "J'ai simplement l'impression qu'il y a des progrès à faire",
        dont_care: "Peu m'importe. Fermez cette enquête",
      },
      explanation_question_placeholder: 'Votre avis',
      thanks_message: 'Merci pour votre avis\u00a0!',
      rate_question: "Comment s'est passée votre expérience avec l'application Norvik jusqu'à présent\u00a0?",
      rate_question_error: 'Veuillez nous donner votre avis',
      needed_features_question:
        "Quelles améliorations aimeriez-vous le plus voir dans l'application Norvik\u00a0?",
      needed_features_question_error: 'Veuillez choisir au moins une réponse',
      reason_question: 'Pourquoi cette impression\u00a0?',
      reason_question_error: 'Veuillez nous dire pourquoi vous avez cette impression',
      explanation_question: 'Avez-vous des commentaires ou des suggestions à nous faire\u00a0?',
    },

    nomination_screen: {
      title: 'Badges décernés',
      empty: "{{employeeName}} n'a encore reçu aucun badge",
    },

    industries: {
      cleaning: 'Nettoyage',
      food_beverages: 'Restauration',
      construction: 'Construction',
      healthcare: 'Santé',
      entertainment: 'Divertissement',
      hospitality: 'Hôtellerie',
      field_services: 'Services sur site',
      logistics: 'Logistique',
      retail: 'Commerce',
      other: 'Autre',
    },

    welcome_note_owner: {
      you_good: 'Tout est prêt\u00a0!',
      config_more: 'Adaptez-le à vos besoins',
      config_more_sub:
        'Touchez "..." dans la barre du bas pour adapter Norvik à vos besoins ou apprendre à utiliser l\'application.',
      sample_data_step_loading: {
        creating_employee: "Création des employés d'exemple...",
        creating_schedule: "Création des postes d'exemple...",
        creating_leave: "Création des demandes de congé d'exemple...",
        creating_timesheet: "Création des feuilles de temps d'exemple...",
        creating_unavailability: "Création des indisponibilités d'exemple...",
        finishing: 'Finalisation...',
        done: 'Terminé.',
      },
      start_with_sample_data: 'Commencer avec des exemples',
      welcome_next: 'Partir de zéro',
      feedback: 'Donnez-nous votre avis',
      feedback_sub:
        "Dites-nous ce qui fonctionne et ce qui manque, pour que nous puissions améliorer l'application.",
      ready_going: 'Si vous connaissez déjà Norvik, vous pouvez partir de zéro.',
      sample_data_title: 'Par où commencer\u00a0?',
      sample_data_sub:
        "Si vous découvrez Norvik, nous avons ajouté du contenu d'exemple pour vous faciliter la prise en main. Vous pouvez le supprimer à tout moment.",
      welcome: 'Bienvenue à Norvik',
      welcome_sub: 'Une meilleure façon de planifier, de communiquer et de gérer votre équipe.',
    },
  },
};
